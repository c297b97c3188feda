/*
 * Fills the friends' page: the constructor sets up what stays fixed, while UpdateTab copies the
 * present age limit and friends list into the widgets and has to run again after either changes.
 */
#include "life/people/friends/FriendsTab.h"

#include "core/GameData.h"
#include "life/activities/misc/MiscManager.h"
#include "life/people/SocialUtils.h"
#include "life/people/friends/Friend.h"
#include "life/people/profile/PersonCard.h"
#include "life/people/profile/PersonDetailsModal.h"

FriendsTab::FriendsTab() {
    friendsListAdapter.Configure(SelectionMode::SINGLE_SELECT, PersonDetailsModal::ShowPicked);
    clubBtn.onClick = MiscManager::GoClubbing;
    // Read once, so the label keeps the cost known at construction.
    clubEnergyText =
        "−" + std::to_string(SocialUtils::socialActionsDict.at(SocialAction::CLUBBING).energyCost) + " energy";
}

void FriendsTab::UpdateTab() {
    clubBtn.SetActive(!Life().IsMinor());
    noFriendsText.SetActive(Life().friends.empty());
    friendsListAdapter.SetItems<PersonListObj>(Life().friends);
}
