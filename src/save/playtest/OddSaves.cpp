/*
 * Finds out whether the game survives odd values in its own save. The constructor takes the life
 * and the account as text, and a Finder walks each once to list the changes worth trying, as a
 * position, a length and a new value. Try writes both files anew with one such change, restarts
 * the game and plays on. The two texts must stay as they are, since all positions count from their
 * start; Try therefore edits a copy. The command at the end names each change and tries it.
 */
#include "save/playtest/OddSaves.h"

#include "core/GameData.h"
#include "core/SecureGameData.h"
#include "player/Commands.h"
#include "player/PlayStyle.h"
#include "save/SaveFiles.h"
#include "util/Errors.h"

#include <set>

namespace {

// Beyond most enumerations and lists, and below them.
constexpr char TOO_HIGH[] = "77", TOO_LOW[] = "-1";

// The last two names of a path, which tell a field well enough: ".job.salary", whoever's job it is.
std::string FieldOf(const std::string& path) {
    // Goes back from the end and counts only dots before a letter, so "*" is kept but not counted:
    // "life.friends.*.age" gives ".friends.*.age". A path with fewer names is returned whole.
    size_t start = path.size();
    for (int names = 0; names < 2 && start > 0;)
        if (path[--start] == '.' && std::isalpha(path[start + 1])) names++;
    return path.substr(start);
}

template <class T> std::string SoundDocumentOf(const T& record) {
    // Reads the text back at once and keeps only the flaw. If the unchanged save already had one,
    // a later failure would say nothing about the change.
    std::string document = DataSaver::TakeSnapshot(record).ToDocument(), flaw;
    DataSaver::FromDocument<T>(document, &flaw);
    if (!flaw.empty())
        throw std::runtime_error("The game saves what it takes for damage (save/json/Reading.h): " + flaw);
    return document;
}

// Looks at every page of every tab.
struct Visitor : PlayStyle {
    using PlayStyle::PlayStyle;

    void SpendTheYear() override {
        LeaveDialogs();
        // Goes from the last tab to the first, and gives up when a dialog is still open after
        // LeaveDialogs.
        for (int tab = CountRows("sideTabs"); tab-- > 0 && !player.HasDialog();) {
            if (!player.TryPress(fmt::format("sideTabs.{}.tabBtn", tab))) continue;
            LeaveDialogs();
            player.Reads();
            // Null when there is no such row or it is no Choice; the tab then counts as having no
            // further pages.
            const auto* pages = dynamic_cast<ui::Choice*>(player.Look("tabButtons"));
            for (int page = pages ? int(pages->GetOffers().size()) : 0; page-- > 0 && !player.HasDialog();) {
                player.Choose("tabButtons", std::to_string(page));
                LeaveDialogs();
                player.Reads();
            }
        }
    }
};

}  // namespace

// Walks a document that the game has just written, and so trusts it.
struct OddSaves::Finder {
    // Moves `at` past the value first, since Add takes the stretch from `start` to `at` as what is
    // to be replaced. What a list or record holds is therefore listed before the list or record
    // itself. A number such as 5 yields two changes, 77 and -1.
    void Value(const std::string& path) {
        const size_t start = at;
        const char first = text[at];
        if (first == '{' || first == '[') Entries(path, first == '{');
        else Scalar();

        // For a number or a text, null is only its initialiser.
        if (first == '{') Add(path, start, "null");
        if (first == '[') Add(path, start, "[]");
        else if (first == '{') Add(path, start, "{}");
        else if (first == '"') Add(path, start, "\"\"");
        else if (first == 't' || first == 'f') Add(path, start, first == 't' ? "false" : "true");
        else if (first == 'n') Add(path, start, "{}");
        else Add(path, start, TOO_HIGH), Add(path, start, TOO_LOW);
    }

    void Entries(const std::string& path, bool hasKeys) {
        for (at++; text[at] != '}' && text[at] != ']'; at += text[at] == ',') {
            const std::string name = hasKeys ? Key(path) : "*";
            // Names with two underscores, such as "__id", belong to the format and not to the
            // record, so their values are skipped unchanged.
            if (name.starts_with("__")) Scalar();
            else Value(path + "." + name);
        }
        at++;
    }

    // All keys of a map are "*".
    std::string Key(const std::string& path) {
        const size_t start = at;
        std::string name = "*";
        // A Guid as a key is an object of its own, so it ends at the next brace.
        if (text[at] == '{') at = text.find('}', at) + 1;
        else Scalar();
        // Quoted keys that begin with a small letter or an underscore are taken for field names.
        // For "money" the stretch is 7 long, and 2 less leaves out the quotes.
        if (text[start] == '"' && (std::islower(text[start + 1]) || text[start + 1] == '_'))
            name = text.substr(start + 1, at - start - 2);
        else if (std::isdigit(text[start])) Add(path + ".(key)", start, TOO_HIGH);
        at++;
        return name;
    }

    void Scalar() {
        if (text[at] != '"') {
            at = text.find_first_of(",:]}", at);
            return;
        }
        // A backslash moves on by one more, so an escaped quote doesn't end the text.
        for (at++; text[at] != '"'; at++) at += text[at] == '\\';
        at++;
    }

    void Add(const std::string& path, size_t start, const std::string& value) {
        // The comparison comes first: a value that is already there must not count as tried, or
        // the same field in a later entry, where it would be a real change, would be passed over.
        if (text.compare(start, at - start, value) != 0 && tried.insert(FieldOf(path) + value).second)
            changes.push_back({isAccount, path, start, at - start, value});
    }

    const std::string& text;
    bool isAccount;
    std::vector<Change>& changes;
    // Starts behind the first "value": of the document, so what stands before it is never changed.
    // It reads `text`, which must stay declared above it.
    size_t at = text.find("\"value\":") + std::string_view("\"value\":").size();
    std::set<std::string> tried = {};
};

OddSaves::OddSaves(Player& player)
    : player(player),
      slotID(Account().currentSaveSlot),
      life(SoundDocumentOf(Life())),
      account(SoundDocumentOf(Account())) {
    Finder{life, false, changes}.Value("life");
    Finder{account, true, changes}.Value("account");
}

std::string OddSaves::Describe(size_t index) const { return changes.at(index).path + " = " + changes[index].value; }

void OddSaves::Try(size_t index) {
    const Change& change = changes.at(index);
    const std::pair<DataSaver::Place, bool> files[] = {{SaveFiles::OfLife(slotID), false},
                                                       {SaveFiles::OfAccount(), true}};
    const auto others = SaveFiles::OfAllLives();
    player.Quit();
    for (const DataSaver::Place& place : others) DataSaver::DeleteData(place);
    for (const auto& [place, isAccount] : files) {
        std::string document = isAccount ? account : life;
        // The new value may be longer or shorter than the old. That shifts only this copy, so the
        // positions of the other changes still hold.
        if (isAccount == change.isInAccount) document.replace(change.start, change.length, change.value);
        // Clears the place first, so that the game has to load the changed text and not an earlier
        // save.
        DataSaver::DeleteData(place);
        engine::WriteFile(place.path, document);
    }

    try {
        player.Restart();
        Visitor visitor(player);
        // The game may have turned the odd save down, and then there is no life to look at.
        if (HasLife()) visitor.SpendTheYear();
        if (player.Look("advanceBtn")) visitor.GrowOlder(), visitor.SpendTheYear();
    } catch (const std::exception& error) { Errors::Report(error.what()); }
    // Empties the list, so that errors from this change are not met by the next one.
    Errors::TakeReported();
}

namespace {

// Each is named before it is tried, so the last line is that of a crash.
void TryOddSaves(Player& player, Words& words) {
    const std::string first = words.Next(), part = words.Next();
    // Errors from before the command stop it here; otherwise the first Try would drop them unseen.
    if (const auto errors = Errors::TakeReported(); !errors.empty()) throw std::runtime_error(errors.front());
    OddSaves saves(player);
    for (size_t index = first.empty() ? 0 : AsNumber(first); index < saves.Count(); index++) {
        if (saves.Describe(index).find(part) == std::string::npos) continue;
        fmt::print("{} of {}: {}\n", index, saves.Count(), saves.Describe(index));
        std::fflush(stdout);
        saves.Try(index);
    }
}

const Enlist<Command> COMMANDS = {
    {"oddsaves [FIRST [WORD]]",
     "changes each field of the save (with WORD in its path) in turn, to find crashes; deletes other lives",
     TryOddSaves},
};

}  // namespace
