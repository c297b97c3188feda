/*
 * Sets up one action tile, and the grid that shows the tiles for a person. The cost is checked
 * twice: once while drawing, to lock the energy slider, and again on each press, before the action
 * runs.
 */
#include "life/people/together/SocialActionButton.h"

#include "core/GameData.h"
#include "life/people/SocialManager.h"

void SocialActionButton::UpdateObj(const SocialActionButtonData& data) {
    ActionButton::UpdateObj(data);
    // at() throws for an action that has no entry in the table.
    const int cost = SocialUtils::socialActionsDict.at(data.socialAction).energyCost;
    energyCost = cost;
    button.SetExtraText(data.note);
    energyCost.SetInteractable(SocialUtils::CheckSocialEnergy(cost, false));
    button.onClick = [cost, action = data.btnAction] {
        if (SocialUtils::CheckSocialEnergy(cost)) action();
    };
}

void SocialActionGrid::UpdateObj(const std::shared_ptr<Person>& person,
                                 const std::vector<SocialActionButtonData>& specialBtns) {
    energy.Offer({.to = double(Life().socialEnergyMax)});
    energy = Life().currSocialEnergy;
    actionButtons.Show<SocialActionButton>(SocialManager::instance->GetPersonActions(person, specialBtns));
}
