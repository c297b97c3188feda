// Rolls, numbers and text tokens: what every rule and every row of a list pays for.
#include "staticdata/DatabaseHelper.h"
#include "util/ZtUtils.h"

#include <benchmark/benchmark.h>

static void CompleteText(benchmark::State& state, const char* text) {
    DatabaseHelper database;
    ZtUtils::ReplaceStrings(text);  // The first time opens the database.
    for (auto _ : state) benchmark::DoNotOptimize(ZtUtils::ReplaceStrings(text));
}
BENCHMARK_CAPTURE(CompleteText, noTokens,
                  "I walked home the long way, past the bakery, and thought about nothing at all.");
BENCHMARK_CAPTURE(CompleteText, threePhrases,
                  "After hanging out at %datePlace% she called me a/an %insult%. I am %sad%.");
BENCHMARK_CAPTURE(CompleteText, threeOfTheGame,
                  "^name^ from ^country^ has started at ^company^, and has taken your chair.");

static void WriteMoney(benchmark::State& state) {
    for (auto _ : state) benchmark::DoNotOptimize(ZtUtils::MoneyDisplayFormat(-1234567.89));
}
BENCHMARK(WriteMoney);

static void Roll(benchmark::State& state) {
    for (auto _ : state) benchmark::DoNotOptimize(ZtUtils::HandleWholeRoll(50));
}
BENCHMARK(Roll);
