// A few lines of data, read and built as data/ is.
#pragma once
#include "gamedata/Reading.h"
#include "gamedata/Writer.h"
#include "staticdata/DataService.h"
#include "support/GameTest.h"

#include <fmt/format.h>

// A story whose kind choice has the given outcomes, in YAML's short form.
inline std::string StoryLine(std::string_view head, std::string_view outcomes = "{text: Done.}") {
    return fmt::format(
        "  - {{icon: door, {}, choices: {{kind: {{do: help out, then: [{}]}}, "
        "selfish: {{do: leave, then: [{{text: Left.}}]}}, sideways: {{do: sing, then: [{{text: Sang.}}]}}}}}}\n",
        head, outcomes);
}

struct SmallDataTest : EngineTest {
    static constexpr char PASSPHRASE[] = "onlyfortests";

    // Into the package that `service` opens.
    void Build(const gamedata::DataFiles& files) {
        gamedata::Problems problems;
        const gamedata::Tables tables = gamedata::ReadTables(files, problems);
        for (const auto& problem : problems) ADD_FAILURE() << problem.ToString();
        std::filesystem::create_directories(package.parent_path());
        gamedata::WriteDatabase(tables, package, PASSPHRASE);
    }

    const engine::Path package = home.folder / "package" / "small.db", workingCopy = home.folder / "small.db";
    DataService service{package, PASSPHRASE};
};
