// The player's houses, and the way to the estate agent.
#pragma once
#include "ui/lists/GenericListAdapter.h"
#include "ui/widgets/LockedPanel.h"

struct HousesPage : ui::Screen {
    HousesPage();

    GenericListAdapter ownedHouseListAdapter;
    ui::Button buyHouseBtn{"Buy House"}, rerollHousesBtn{"Reroll"};
    ui::Text rerollCostText;
    LockedPanel housesLockedPanel;
    SCREEN(HousesPage, ownedHouseListAdapter, buyHouseBtn, rerollHousesBtn, rerollCostText, housesLockedPanel)

    void Update();
};
