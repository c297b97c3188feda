// The ways to the tab.
#include "progression/achievements/AchievementManager.h"
#include "ui/tabs/TabManager.h"

void AchievementManager::UpdateTab() {}

void AchievementManager::LinkToAchievement(Tier2Type, const std::string&) {
    TabManager::instance->ToggleTab(PanelType::ACHIEVEMENT);
}
