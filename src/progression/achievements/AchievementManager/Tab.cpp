// The ways to the tab.
#include "core/GameData.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "progression/achievements/AchievementManager.h"
#include "progression/achievements/AchievementPanel.h"
#include "progression/achievements/AchievementUtils.h"
#include "ui/tabs/TabManager.h"

#include <algorithm>

namespace {

std::shared_ptr<AchievementPanel> Panel() {
    // Fetched from the tab manager at each use, so no pointer to the panel is kept here.
    return TabManager::instance->GetPanel<AchievementPanel>(PanelType::ACHIEVEMENT);
}

}  // namespace

void AchievementManager::UpdateTab() { Panel()->UpdateTab(); }

void AchievementManager::ResetForLife() {
    // Cleared first, because CheckAchievements may raise it again through Celebrate.
    news = 0;
    CheckAchievements();
    const auto isClaimable = [](const auto& goal) { return IsClaimable(goal.first); };
    // Adds 1 at most, however many goals wait: one round of announcements and three claimable
    // goals make 2.
    news += std::ranges::any_of(AchievementUtils::GetStaticAchievementsMap(), isClaimable);
}

void AchievementManager::LinkToAchievement(Tier2Type career, const std::string& key) {
    // Popup buttons lead here too, and do nothing once the life has ended.
    if (Life().isDead) return;
    LifePointsManager::instance->CloseShop();
    TabManager::instance->ToggleTab(PanelType::ACHIEVEMENT);
    AchievementPanel& panel = *Panel();
    // The filter comes before the scrolling, since it decides which keys the panel shows.
    panel.HandleFilterClick(AchievementUtils::GetFilterT2TypeIndex(career));
    // The filter of a locked career hides its own goals.
    if (!key.empty() && std::ranges::count(panel.shownKeys, key) == 0) panel.HandleFilterClick(0);
    panel.ScrollToAchievement(key);
}
