// Tokens that nobody would replace, and wording that the diary or a button can't use.
#include "gamedata/StoryIndex.h"
#include "gamedata/Validator.h"
#include "util/ZtUtils/Strings.h"

#include <fmt/format.h>

#include <algorithm>
#include <fstream>
#include <set>

namespace gamedata {
namespace {

using ZtUtils::Contains;

constexpr int MOST_BUTTON_WORDS = 6;

constexpr std::string_view TOP_TUBER = "%top_tuber_name%", ARTICLE = "a/an";

// The diary repeats these in the first person.
constexpr std::string_view RETOLD_TABLES[] = {"friend_encounter", "love_encounter"};
// Keys of string_replace. CheckPhrase tests only the results of these for the diary, so a phrase
// that becomes part of a retold text has to be listed here.
constexpr std::string_view RETOLD_PHRASES[] = {
    "assault_reaction",      "club_friend_encounter",         "friend_encounter_darts", "friend_encounter_eat",
    "friend_encounter_run",  "friend_encounter_youth_center", "club_alone_pos",         "club_alone_neg",
    "club_with_friends_pos", "club_with_friends_neg",         "party_result",           "bad_party_result"};

// Besides the phrases, these have a value in any text.
constexpr std::string_view COMMON_TOKENS = "%top_tuber_name% ^name^ ^villainName^ ^country^ **bar_name**";

// These are replaced by the code that reads the table.
const std::map<std::string_view, std::string_view> TABLE_TOKENS = {
    {"pet_play", "^petName^"},
    {"villain_scenario", "^power^"},
    {"musician_venue", "%Name%"},
};

// A char above 127 may be negative, and isalnum is undefined for that without the cast.
bool IsWordLetter(char letter) { return std::isalnum(static_cast<unsigned char>(letter)) || letter == '_'; }

// Each with its signs: %key%, ^name^, @name@, **key** and {name}.
std::vector<std::string_view> TokensOf(std::string_view text) {
    std::vector<std::string_view> tokens;
    // In "50% of ^name^" the percent sign at 2 has no letter behind it and is passed over; the
    // sign at 7 opens a token whose letters end before 12, which gives the six characters
    // "^name^".
    for (size_t start = 0; (start = text.find_first_of("%^@*{", start)) != text.npos;) {
        const std::string_view sign = text.substr(start, text[start] == '*' ? 2 : 1);
        size_t end = start + sign.size();
        while (end < text.size() && IsWordLetter(text[end])) end++;
        // A token needs at least one letter and its own closing sign right behind the letters, so
        // "%key^" and "{}" are none.
        const bool isToken =
            end > start + sign.size() && end < text.size() && text.substr(end).starts_with(sign == "{" ? "}" : sign);
        if (isToken) tokens.push_back(text.substr(start, end + sign.size() - start));
        // After a miss only the opening character is skipped: in "%a^b^" the search goes on at 1
        // and still finds "^b^".
        start = isToken ? end + sign.size() : start + 1;
    }
    return tokens;
}

// In lower case, each between two blanks.
std::string SpacedWords(std::string_view text) {
    std::string words = " ";
    for (const char letter : text) words += IsWordLetter(letter) ? char(std::tolower(letter)) : ' ';
    return words + " ";
}

// Finds whole words only: "you" is in "you're" but not in "young". The order of the phrases
// decides which is returned, not their place in the text. The result points at the caller's
// phrase, not into the local copy.
std::string_view FirstOf(std::string_view text, std::initializer_list<std::string_view> phrases) {
    const std::string words = SpacedWords(text);
    for (const std::string_view phrase : phrases)
        if (Contains(words, fmt::format(" {} ", phrase))) return phrase;
    return {};
}

std::string_view SecondPersonIn(std::string_view text) {
    return FirstOf(text, {"you", "your", "yours", "yourself", "yourselves"});
}

// With their signs, as TokensOf returns them. Rows may share a key, which the set holds once, and
// less<> allows a lookup by string_view.
std::set<std::string, std::less<>> PhraseTokens(const Tables& tables) {
    std::set<std::string, std::less<>> tokens;
    for (const Row& phrase : tables.at("string_replace").rows) tokens.insert("%" + phrase["to_replace"] + "%");
    return tokens;
}

// Gathers the phrase tokens once and writes to the caller's list of problems, which must outlive
// it. A check goes on after a problem, so one row can add several.
class TextCheck {
public:
    TextCheck(const Tables& tables, Problems& problems) : phrases(PhraseTokens(tables)), problems(problems) {}

    void CheckTokens(const Row& row, std::string_view text, std::string_view ownTokens) {
        const auto tokens = TokensOf(text);
        // The count falls below the number of tokens as soon as another token is present; several
        // %top_tuber_name% alone pass.
        if (Contains(text, TOP_TUBER) &&
            (std::ranges::count(tokens, TOP_TUBER) < std::ssize(tokens) || Contains(text, ARTICLE)))
            Complain(row, fmt::format("Beside {} nothing else is replaced. Write the rest out.", TOP_TUBER));
        // Without an a/an both searches give npos, and with one the same place, so only a second
        // makes them differ.
        if (text.find(ARTICLE) != text.rfind(ARTICLE))
            Complain(row, "Every a/an of a text becomes what the first does. Keep one.");
        for (const std::string_view token : tokens) {
            // The lists are searched as plain text. The signs belong to the token, so a short key
            // can't match inside a longer one: "%tuber_name%" isn't found in "%top_tuber_name%".
            if (phrases.contains(token) || Contains(COMMON_TOKENS, token) || Contains(ownTokens, token)) continue;
            Complain(row,
                     fmt::format("{} has no value here. {}", token,
                                 token[0] == '%' ? "Add its key to phrases.yaml." : "Correct it, or write it out."));
        }
    }

    void CheckPhrase(const Row& phrase) {
        const std::string &key = phrase["to_replace"], &text = phrase["result"];
        // TokensOf reads nothing but these letters between two signs, so a key with a blank in it
        // would never be recognised in a text.
        if (!std::ranges::all_of(key, IsWordLetter))
            Complain(phrase, fmt::format("\"{}\" is no key. Use letters, digits and \"_\".", key));
        CheckTokens(phrase, text, key == "war_alliance_sauce" ? "{country}" : "");
        for (const std::string_view token : TokensOf(text))
            if (token[0] == '%') Complain(phrase, fmt::format("{} stays as it is in a phrase. Write it out.", token));
        if (std::ranges::count(RETOLD_PHRASES, key)) CheckDiary(phrase, text, true);
    }

    // A text that isn't retold goes into the diary as it stands.
    void CheckDiary(const Row& row, const std::string& text, bool isRetold) {
        const std::string diary = isRetold ? ZtUtils::SecondToFirstPerson(text) : text;
        std::string_view slip = SecondPersonIn(diary);
        // These are left when the pronoun changes and the words around it don't, such as "i are"
        // for "you are". They are looked for only if no "you" was found, so a text gets one
        // complaint at most.
        if (slip.empty() && isRetold)
            slip = FirstOf(diary,
                           {"i are",      "i were",      "i aren",     "i weren",  "if me",    "when me",  "while me",
                            "because me", "until me",    "whether me", "where me", "what me",  "how me",   "why me",
                            "but me",     "have me got", "can me",     "could me", "would me", "should me"});
        if (!slip.empty())
            Complain(row, fmt::format("Reword it without \"{}\". The diary would read: {}", slip, diary));
    }

    // A follow-up has the tokens of the story that it follows.
    void CheckStoryTokens(const Story& story, std::string_view tokens, std::set<const Story*>& visited) {
        // Ends the walk when stories lead back to one another, and checks a story once though
        // several paths reach it.
        if (!visited.insert(&story).second) return;
        CheckTokens(*story.event, (*story.event)["event_string"], tokens);
        for (const Row* outcome : story.outcomes)
            CheckTokens(*outcome, (*outcome)[story.kind->ItsChoices().result], tokens);
        for (const Story* next : story.followUps) CheckStoryTokens(*next, tokens, visited);
    }

    void CheckWording(const Story& story) {
        const EventKind::Choices& columns = story.kind->ItsChoices();
        // Compared by address: ItsChoices has to return the shared object itself, since a copy
        // would make every story count as not retold.
        const bool isRetold = &columns == &EventKind::ORDINARY;
        const std::string& text = (*story.event)["event_string"];
        CheckDiary(*story.event, text, isRetold);
        if (!TokensOf((*story.event)["event_title"]).empty())
            Complain(*story.event, "A title is shown as it stands. Write its token out.");
        if (story.kind->type == EventType::NATION && !Contains(text, "{other_country}"))
            Complain(*story.event, "Without {other_country} in its text it is never shown. Add it.");

        for (const Row* outcome : story.outcomes) {
            const std::string_view you = SecondPersonIn((*outcome)[columns.result]);
            if (!you.empty() && (story.kind->IsPosted() || !isRetold))
                Complain(*outcome,
                         fmt::format("This outcome is told in the first person. Reword it without \"{}\".", you));
            const std::string& button = (*outcome)[columns.button];
            // Words are counted by the blanks between them: six words have five and pass, seven
            // have six and are reported.
            if (!TokensOf(button).empty() || std::count(button.begin(), button.end(), ' ') >= MOST_BUTTON_WORDS)
                Complain(*outcome, fmt::format("\"{}\" is no button. Use {} words at most, and no token.", button,
                                               MOST_BUTTON_WORDS));
            // The diary quotes the button of what the player couldn't pay for.
            if (isRetold && (*outcome)["money"].starts_with('-')) CheckDiary(*outcome, "I wanted to " + button, false);
        }
    }

private:
    void Complain(const Row& row, std::string text) { problems.push_back({row.origin, std::move(text)}); }

    const std::set<std::string, std::less<>> phrases;
    Problems& problems;
};

}  // namespace

void CheckTexts(const Tables& tables, Problems& problems) {
    TextCheck check(tables, problems);
    for (const auto& [name, table] : tables) {
        // Rows from the events source are left to the stories below, because their tokens depend
        // on the story, and phrases have rules of their own in CheckPhrase.
        if (table.schema->source == "events" || name == "string_replace") continue;
        const auto own = TABLE_TOKENS.find(name);
        for (const Row& row : table.rows)
            for (const std::string& cell : row.cells)
                check.CheckTokens(row, cell, own == TABLE_TOKENS.end() ? "" : own->second);
    }
    for (const Row& phrase : tables.at("string_replace").rows) check.CheckPhrase(phrase);
    for (const std::string_view table : RETOLD_TABLES)
        for (const Row& row : tables.at(table).rows) check.CheckDiary(row, row["description"], true);
    for (const auto& [id, story] : IndexStories(tables)) {
        check.CheckWording(story);
        // The set is new for each start: a follow-up shared by two stories must hold good with the
        // tokens of both, and may be reported twice. A follow-up starts no walk of its own.
        if (std::set<const Story*> visited; story.kind->type != EventType::FOLLOW_UP)
            check.CheckStoryTokens(story, story.kind->tokens, visited);
    }
}

void CheckPhrasesOfCode(const Tables& tables, const std::filesystem::path& sourceFolder, Problems& problems) {
    // These the code replaces by itself.
    constexpr std::string_view OWN_TOKENS = "%top_tuber_name% %Name% %pct% %mod_amount% %pct_value% %skill_dispname%";
    const auto phrases = PhraseTokens(tables);
    for (const auto& entry : std::filesystem::recursive_directory_iterator(sourceFolder)) {
        if (entry.path().extension() != ".cpp" && entry.path().extension() != ".h") continue;
        std::ifstream file(entry.path());
        std::string line;
        for (int number = 1; std::getline(file, line); number++) {
            // The blank after the slashes keeps a web address inside a string from being cut.
            // Without a comment find gives npos, and the whole line is kept.
            const std::string code = line.substr(0, line.find("// "));
            // In "%d%m%Y" the first token is "%d%", three characters with its signs, which the
            // length test below drops.
            for (const std::string_view token : TokensOf(code)) {
                // A single letter is part of a date's format.
                if (token[0] != '%' || token.size() <= 3 || phrases.contains(token) || Contains(OWN_TOKENS, token))
                    continue;
                problems.push_back({tables.at("string_replace").Home(),
                                    fmt::format("{}:{} uses {}. Add its key.", entry.path().string(), number, token)});
            }
        }
    }
}

}  // namespace gamedata
