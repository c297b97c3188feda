// A report that completes nothing must take under 5 microseconds.
#include "FreshPlayer.h"
#include "progression/achievements/AchievementManager.h"

#include <benchmark/benchmark.h>

namespace {

void UpdateAchievement(benchmark::State& state) {
    FreshPlayer player;
    player.NewLife();
    for (auto _ : state) AchievementManager::UpdateAchievement(AchievementUtils::PARTNER_GIFT_VALUE, 1e-9, true);
}
BENCHMARK(UpdateAchievement)->Unit(benchmark::kMicrosecond);

}  // namespace
