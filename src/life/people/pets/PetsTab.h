// The pets' page of the Social tab.
#pragma once
#include "ui/lists/GenericListAdapter.h"

// It fills the room that it is given, and scrolls.
struct PetsTab : ui::Screen {
    PetsTab();

    GenericListAdapter ownedPetsAdapter;
    ui::Text noPetsPanel{"No pets. The sofa is all yours."};
    ui::Button adoptPetBtn{"Adopt a Pet"};
    SCREEN(PetsTab, ownedPetsAdapter, noPetsPanel, adoptPetBtn)

    void UpdateTab();
};
