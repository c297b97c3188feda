// The friends' page of the Social tab.
#pragma once
#include "ui/lists/GenericListAdapter.h"

struct FriendsTab : ui::Screen {
    FriendsTab();

    GenericListAdapter friendsListAdapter;
    ui::Text noFriendsText{"No friends yet. The chair is ready."};
    ui::Button clubBtn{"Go Clubbing"};  // For adults.
    ui::Text clubEnergyText;
    SCREEN(FriendsTab, friendsListAdapter, noFriendsText, clubBtn, clubEnergyText)

    void UpdateTab();
};
