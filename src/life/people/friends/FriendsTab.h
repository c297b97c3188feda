// The friends' page of the Social tab.
#pragma once
#include "ui/lists/GenericListAdapter.h"

struct FriendsTab : ui::Screen {
    FriendsTab();

    GenericListAdapter friendsListAdapter;
    ui::Text noFriendsText{"No friends yet. The chair is ready."};
    // With activities: clubBtn, for adults, with its cost in social energy.
    SCREEN(FriendsTab, friendsListAdapter, noFriendsText)

    void UpdateTab();
};
