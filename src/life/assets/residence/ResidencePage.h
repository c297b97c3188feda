// Where the player lives, and with whom.
#pragma once
#include "life/assets/houses/HouseListObj.h"
#include "life/character/avatar/AvatarObject.h"
#include "ui/lists/GenericListAdapter.h"

struct GameData;
struct ResidenceData;

// Somebody of the household, the player too.
struct ResidentListObj : SelectableListObj {
    AvatarObject avatarObj;
    ui::Text nameText, detailsText;
    SCREEN(ResidentListObj, avatarObj, nameText, detailsText)

    void UpdateObj(const Person& person);
    // The player is a GameData and no Person, so this row takes its text from the life: job,
    // gender and age, where others show their relation.
    void ShowPlayer(const GameData& life);
};

// Two sets of fields share the screen, and Update shows one of them: noResidenceText with
// setResidenceBtn, or all the others.
struct ResidencePage : ui::Screen {
    ResidencePage();

    HouseListObj currHouseListObj;
    ui::Text noResidenceText, kickedTag, householdInfoTag, noResidentsText;
    ui::Button setResidenceBtn{"Find Housing"}, moveBtn{"Change Residence"}, moveOutBtn{"Move Out"};
    ResidentListObj playerCard;
    GenericListAdapter householdListComponent;
    SCREEN(ResidencePage, currHouseListObj, noResidenceText, kickedTag, householdInfoTag, noResidentsText,
           setResidenceBtn, moveBtn, moveOutBtn, playerCard, householdListComponent)

    void Update();

private:
    // Both get the copy that Update has brought up to date, and run only when there is a home.
    void ShowHome(const GameData& life, const ResidenceData& home);
    void ShowHousehold(const GameData& life, const ResidenceData& home);
};
