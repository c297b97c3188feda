#include "util/ZtUtils/Tokens.h"

#include "core/texts/CurrentLife.h"
#include "core/texts/PlaceNames.h"
#include "engine/Loop.h"
#include "staticdata/DatabaseHelper.h"
#include "util/GenderUtils.h"
#include "util/StringUtils.h"
#include "util/ZtUtils/Enums.h"
#include "util/ZtUtils/Strings.h"

#include <cctype>
#include <optional>

namespace ZtUtils {

namespace {

using Value = std::optional<std::string>;

constexpr std::string_view ARTICLE = "a/an";
constexpr std::string_view TOP_TUBER = "%top_tuber_name%";

DatabaseHelper& Database() { return *DatabaseHelper::instance; }

// Puts `valueOf(key)` in place of each key between two marks. Where there is no value the text stays, and the second
// mark may open a token of its own: "50% of %key%". What was put in is not read again.
template <class ValueOf> std::string Expand(std::string_view text, std::string_view mark, ValueOf valueOf) {
    std::string expanded;
    size_t done = 0;
    for (size_t open = text.find(mark); open != text.npos;) {
        const size_t keyStart = open + mark.size(), close = text.find(mark, keyStart);
        if (close == text.npos) break;
        if (const auto value = valueOf(text.substr(keyStart, close - keyStart))) {
            expanded.append(text.substr(done, open - done)).append(*value);
            done = close + mark.size();
            open = text.find(mark, done);
        } else {
            open = close;
        }
    }
    expanded.append(text.substr(done));
    return expanded;
}

bool IsKeyLetter(unsigned char letter) { return std::isalnum(letter) || letter == '_'; }

// Null for what is no key of the phrases.
const std::string* DrawPhrase(std::string_view key) {
    // The database keeps every answer, so it isn't asked about whatever stands between two percentages.
    if (key.empty() || !std::ranges::all_of(key, IsKeyLetter)) return nullptr;
    const auto& phrases = Database().GetPhrases(std::string(key));
    return phrases.empty() ? nullptr : &phrases[RandomRange(0, int(phrases.size()))];
}

std::string ExpandPhrases(std::string_view text) {
    std::vector<std::pair<std::string_view, const std::string*>> drawn;
    return Expand(text, "%", [&drawn](std::string_view key) {
        for (const auto& [known, phrase] : drawn)
            if (known == key) return phrase;
        return drawn.emplace_back(key, DrawPhrase(key)).second;
    });
}

struct WordOfLife {
    std::string_view key, neutralWord;
    std::string (*read)() = nullptr;
};

constexpr WordOfLife WORDS_OF_LIFE[] = {
    {"dateName", "a night out", CurrentLife::DateName},
    {"dateCost", "a little money", CurrentLife::DateCost},
    {"partnerName", "somebody special", CurrentLife::PartnerName},
    {"partnerFirstName", "somebody special", CurrentLife::PartnerFirstName},
    {"company", "the company", CurrentLife::CompanyName},
    {"parentDesignation", "parent", CurrentLife::ParentDesignation},
    {"orgName", "the gang", CurrentLife::OrgName},
    {"pro_sport_team", "the team", CurrentLife::ProSportTeam},
    // An event of a team puts in the real ones itself.
    {"coachName", "Coach"},
    {"teammateName", "a teammate"},
};

Value GameValue(std::string_view key) {
    if (key == "name") return Database().GetName(GenderUtils::ToString(GenderUtils::RandomGender())).name.given_name;
    if (key == "villainName") return Database().GetRandomVillainName(RandomEnumValue<PowerType>());
    if (key == "country") return WithArticle(Database().GetRandomCountry());
    const auto token = std::ranges::find(WORDS_OF_LIFE, key, &WordOfLife::key);
    if (token == std::end(WORDS_OF_LIFE)) return {};
    const std::string value = token->read && engine::IsMainThread() ? token->read() : "";
    return value.empty() ? std::string(token->neutralWord) : value;
}

// One look at each letter tells the many texts that need nothing.
bool MayHoldTokens(std::string_view text) {
    for (char before = ' '; const char letter : text) {
        // The slash of "a/an", and not that of a closing tag.
        if (letter == '%' || letter == '^' || letter == '*' || (letter == '/' && before == 'a')) return true;
        before = letter;
    }
    return false;
}

}  // namespace

std::string ReplaceStrings(std::string_view fullString) {
    if (!MayHoldTokens(fullString)) return std::string(fullString);
    if (Contains(fullString, TOP_TUBER)) return ReplaceAll(fullString, TOP_TUBER, Database().GetSingleTopTuberName());
    std::string text = ExpandPhrases(fullString);
    if (Contains(text, "^")) text = ReplaceStringGameData(text) + " ";
    if (Contains(text, "**"))
        text = Expand(text, "**", [](std::string_view key) { return Value(StringUtils::GetCustomReplaceString(key)); });
    return ReplaceAnA(text);
}

std::string ActuallyReplace(std::string_view to_replace, std::string_view fullString) {
    return ReplaceAll(fullString, to_replace, ExpandPhrases(to_replace));
}

std::string ReplaceStringGameData(std::string_view stringToReplace) { return Expand(stringToReplace, "^", GameValue); }

std::string ReplaceAnA(std::string_view fullString) {
    const size_t first = fullString.find("a/an ");
    return ReplaceAll(fullString, ARTICLE,
                      GetAOrAn(first == fullString.npos ? "" : fullString.substr(first + ARTICLE.size() + 1)));
}

}  // namespace ZtUtils

std::string StringUtils::GetCustomReplaceString(std::string_view toReplace) {
    return toReplace == "bar_name" ? DatabaseHelper::instance->GetBarName() : "";
}
