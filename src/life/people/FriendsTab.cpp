/*
 * Lists the player's friends, or a text when there are none. UpdateTab must run again after the
 * friends change.
 */
#include "life/people/FriendsTab.h"

#include "core/GameData.h"
#include "life/people/Friend.h"
#include "life/people/PersonCard.h"
#include "life/people/PersonDetailsModal.h"

FriendsTab::FriendsTab() { friendsListAdapter.Configure(SelectionMode::SINGLE_SELECT, PersonDetailsModal::ShowPicked); }

void FriendsTab::UpdateTab() {
    noFriendsText.SetActive(Life().friends.empty());
    friendsListAdapter.SetItems<PersonListObj>(Life().friends);
}
