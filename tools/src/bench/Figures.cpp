/*
 * Prints benchmark results as the console reporter does and holds them against a table of upper
 * limits. Each finished run has its time and counters compared with the entries whose pattern fits
 * its name, and anything above its limit is kept as a line of text. Those lines are printed at the
 * end, and AllAreMet tells whether there were any.
 */
#include "Figures.h"

#include <fmt/format.h>

#include <regex>

namespace {

constexpr double FRAME = 16, OPENING = 30, FIRST_OPENING = 50;
constexpr char TIME[] = "ms";

// One upper limit, in the unit of the measure it names. A value equal to the limit still passes.
struct Figure {
    const char* names;  // A pattern.
    double most;
    const char* of = TIME;  // Or a counter, which holds for every benchmark that has it.
};

// Of those for the time, the first that fits holds.
constexpr Figure FIGURES[] = {
    {"^Open.*FirstTime", FIRST_OPENING},
    {"^Open", OPENING},
    {"^UpdateAchievement", 0.005},
    {"^YearOf(500Videos|TenCompanies)", 3},
    {"^(YearOfTheWorld|MusicYear/300/|MatchSkipped|FillList)", 5},
    {"^SaveOnMainThread/people:0", 2},
    {"^LoadSave/people:0", 100},
    {"^LoadSave", 500},
    {"^(SportsWorldSnapshot|SaveOnMainThread)", 15},
    {"^(SortNations|EnterMusic|SportsNationalCall|MatchFrame|DiaryScrollFrame|YearWithoutEvent|LongestStretch)", FRAME},
    {"^(Scroll|RefillList|TapRow)", FRAME},
    {"^SportsWorldYear", 30},
    {"^SportsWorld(Making|Loading)", 300},
    {"", FIRST_OPENING, "first ms"},
    {"", FRAME, "longest frame ms"},
    {"", FRAME, "99 in 100 under ms"},
    {"", 0, AT_REST},
    {"", 1.3, "timesQmlAlone"},
    {"", 2, "timesEmptyWindow"},
    {"", 120, "peakMB"},
};

}  // namespace

void FigureReporter::ReportRuns(const std::vector<Run>& runs) {
    ConsoleReporter::ReportRuns(runs);
    for (const Run& run : runs) {
        // Means, medians and other aggregates are passed over, so that a repeated benchmark is
        // judged by its single runs.
        if (run.run_type != Run::RT_Iteration) continue;
        const std::string name = run.benchmark_name();
        std::map<std::string, double> measured(run.counters.begin(), run.counters.end());
        // The accumulated time is in seconds for all rounds together: 0.6 s over 20 rounds is 30
        // ms. With manual timing it is the sum of the times that were set.
        measured[TIME] = 1000 * run.real_accumulated_time / double(run.iterations);
        for (const Figure& figure : FIGURES) {
            // The search fits anywhere in the name unless the pattern starts with ^, and an empty
            // pattern fits every name.
            if (!std::regex_search(name, std::regex(figure.names))) continue;
            // Extracting removes the measure, so later entries no longer find it.
            // OpenFameFirstTime is held to 50 ms and never reaches the 30 of ^Open, which is why
            // narrower patterns must stand first. A counter that the run lacks yields nothing and
            // is passed over.
            if (const auto value = measured.extract(figure.of); value && value.mapped() > figure.most)
                misses.push_back(
                    fmt::format("{}: {} {:.3g}, at most {}", name, figure.of, value.mapped(), figure.most));
        }
    }
}

void FigureReporter::Finalize() {
    GetOutputStream() << (AllAreMet() ? "\nEvery figure is met.\n" : "\nMissed:\n");
    for (const std::string& miss : misses) GetOutputStream() << "  " << miss << '\n';
}
