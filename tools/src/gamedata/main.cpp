// Builds and checks the game database. Run it in the project's folder, or as tools/gamedata.
#include "BuildSettings.h"
#include "gamedata/Reading.h"
#include "gamedata/StoryIndex.h"
#include "gamedata/Validator.h"
#include "gamedata/Writer.h"
#include "util/ZtUtils/Strings.h"

#include <fmt/format.h>

#include <algorithm>

using namespace gamedata;

namespace {

constexpr char USAGE[] =
    "gamedata check        tells what is wrong in data/, and which phrases the code misses\n"
    "gamedata diary KIND   prints the stories of a kind as the diary retells them\n"
    "gamedata build FILE   writes the database, if nothing is wrong\n";

void PrintDiary(const Tables& tables, std::string_view kind) {
    const StoryIndex stories = IndexStories(tables);
    // Goes through the table, not the index, which is sorted by row id, so the lines come in the
    // order of the data.
    for (const Row& event : tables.at("events").rows) {
        const EventKind& itsKind = *stories.at(event["row_id"]).kind;
        if (itsKind.name != kind) continue;
        const std::string& text = event["event_string"];
        fmt::print("{:4}  {}\n", event.origin.line,
                   &itsKind.ItsChoices() == &EventKind::ORDINARY ? ZtUtils::SecondToFirstPerson(text) : text);
    }
}

int Run(const std::vector<std::string_view>& words) {
    const std::string_view command = words.empty() ? "" : words[0];
    const bool takesOne = command == "diary" || command == "build";
    // Exit code 2 means wrong usage, 1 problems or an exception, 0 success. "build" without a file
    // has one word instead of two and ends here.
    if (takesOne ? words.size() != 2 : command != "check" || words.size() != 1) return fmt::print(stderr, USAGE), 2;

    Problems problems;
    const Tables tables = ReadTables(LoadDataFiles("data"), problems);
    // Returns before anything is validated, so the diary can be read while the data still has
    // problems.
    if (command == "diary") return PrintDiary(tables, words[1]), 0;

    Validate(tables, problems);
    // Only "check" looks into the source folder; a build depends on the data alone.
    if (command == "check") CheckPhrasesOfCode(tables, "src", problems);
    // Stable, so problems of the same line stay in the order in which they were found.
    std::stable_sort(problems.begin(), problems.end(), [](const Problem& a, const Problem& b) {
        return std::tie(a.origin.file, a.origin.line) < std::tie(b.origin.file, b.origin.line);
    });
    for (const Problem& problem : problems) fmt::print(stderr, "{}\n", problem.ToString());
    if (!problems.empty()) return 1;

    // Reached only with an empty list of problems, those from reading included.
    if (command == "build") WriteDatabase(tables, words[1], BuildSettings::DATABASE_PASSPHRASE);
    return 0;
}

}  // namespace

int main(int count, char** arguments) {
    try {
        // The two pointers are the ends of a range that leaves out the program's name.
        return Run({arguments + 1, arguments + count});
    } catch (const std::exception& error) {
        fmt::print(stderr, "{}\n", error.what());
        return 1;
    }
}
