#include "life/people/friends/FriendsTab.h"

#include "core/GameData.h"
#include "life/people/friends/Friend.h"
#include "life/people/profile/PersonCard.h"
#include "life/people/profile/PersonDetailsModal.h"

FriendsTab::FriendsTab() { friendsListAdapter.Configure(SelectionMode::SINGLE_SELECT, PersonDetailsModal::ShowPicked); }

void FriendsTab::UpdateTab() {
    noFriendsText.SetActive(Life().friends.empty());
    friendsListAdapter.SetItems<PersonListObj>(Life().friends);
}
