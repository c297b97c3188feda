// A report that completes nothing must take under 5 microseconds, and the tab and the shop must open within 30 ms.
#include "FreshPlayer.h"
#include "TimeOpening.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/tabs/TabManager.h"

namespace {

void UpdateAchievement(benchmark::State& state) {
    FreshPlayer player;
    player.NewLife();
    for (auto _ : state) AchievementManager::UpdateAchievement(AchievementUtils::PARTNER_GIFT_VALUE, 1e-9, true);
}
BENCHMARK(UpdateAchievement)->Unit(benchmark::kMicrosecond);

void OpenAchievementsTab(benchmark::State& state) {
    FreshPlayer player;
    player.NewLife();
    TimeOpening(
        state, player.Window(), [] { TabManager::instance->ToggleTab(PanelType::ACHIEVEMENT); },
        [] { TabManager::instance->CloseAllPanels(); });
}
BENCHMARK(OpenAchievementsTab)->Unit(benchmark::kMillisecond);

void OpenShop(benchmark::State& state) {
    FreshPlayer player;
    player.NewLife();
    TimeOpening(
        state, player.Window(), [] { LifePointsManager::instance->ShowShop(LifePointsManager::SUPPORT_ITEMS_TAB); },
        [] { LifePointsManager::instance->CloseShop(); });
}
BENCHMARK(OpenShop)->Unit(benchmark::kMillisecond);

}  // namespace
