// Runs the benchmarks of this folder, in an empty private folder.
#include "Everything.h"
#include "Figures.h"
#include "player/TemporaryHome.h"

#include <benchmark/benchmark.h>

int main(int argc, char** argv) {
    const TemporaryHome home;
    benchmark::Initialize(&argc, argv);
    if (benchmark::ReportUnrecognizedArguments(argc, argv)) return 1;
    RegisterEverything();
    FigureReporter reporter;
    benchmark::RunSpecifiedBenchmarks(&reporter);
    return reporter.AllAreMet() ? 0 : 1;
}
