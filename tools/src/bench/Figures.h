// What each benchmark is held to. A run ends with those that missed, and then fails.
#pragma once
#include <benchmark/benchmark.h>

inline constexpr char AT_REST[] = "pictures at rest";  // The counter for PicturesAtRest, in TimeOpening.h.

class FigureReporter : public benchmark::ConsoleReporter {
public:
    FigureReporter() : ConsoleReporter(OO_None) {}

    void ReportRuns(const std::vector<Run>& runs) override;
    void Finalize() override;
    bool AllAreMet() const { return misses.empty(); }

private:
    std::vector<std::string> misses;
};
