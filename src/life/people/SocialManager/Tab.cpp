// Where the manager meets the screens that show its people.
#include "core/GameData.h"
#include "life/people/SocialManager.h"
#include "life/people/SocialPanel.h"
#include "life/people/children/Child.h"
#include "life/people/profile/PersonDetailsModal.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/tabs/TabManager.h"

// The panel is refreshed only while it is open, but an open details window is updated in either
// case, since it doesn't depend on the tab.
void SocialManager::UpdateTab() {
    if (TabManager::instance->IsOpen(PanelType::SOCIAL))
        TabManager::instance->GetPanel<SocialPanel>(PanelType::SOCIAL)->UpdateTab();
    PersonDetailsModal::UpdateOpen();
}

void SocialManager::ShowChild(const Child& child) {
    const auto& children = Life().children;
    // The child is found by id and kept as a position: the third child gives 2. It is set before
    // the tab is toggled and refreshed.
    displayedChild = int(std::ranges::find(children, child.id, &Child::id) - children.begin());
    TabManager::instance->ToggleTab(PanelType::SOCIAL, SocialPanel::CHILDREN);
    UpdateTab();
}

// Clears what the manager itself remembers between lives, then sets the achievement from the
// children of the life now loaded.
void SocialManager::ResetForLife() {
    displayedChild = 0;
    GeneratedDate.reset();
    hasShownNotSatisfied = false;
    AchievementManager::UpdateAchievement(AchievementUtils::CHILDREN, double(Life().children.size()), false);
}
