// Where the manager meets the screens that show its people.
#include "core/GameData.h"
#include "life/people/Child.h"
#include "life/people/SocialManager.h"
#include "ui/tabs/GenericTabPanel.h"
#include "ui/tabs/TabManager.h"

namespace {

constexpr int CHILDREN_SUB_TAB = 2;

}  // namespace

void SocialManager::UpdateTab() {
    if (const auto panel = TabManager::instance->GetPanel<GenericTabPanel>(PanelType::SOCIAL)) panel->UpdateTab();
    // AWAITS sheets: the open sheet of a person is brought up to date.
}

void SocialManager::ShowChild(const Child& child) {
    const auto& children = Life().children;
    displayedChild = int(std::ranges::find(children, child.id, &Child::id) - children.begin());
    TabManager::instance->ToggleTab(PanelType::SOCIAL, CHILDREN_SUB_TAB);
    UpdateTab();
}

void SocialManager::ResetForLife() {
    displayedChild = 0;
    GeneratedDate.reset();
    hasShownNotSatisfied = false;
    // With achievements: "CHILDREN" is the number of children.
}
