// How a war stands, and in the player's own what can be done about it.
#pragma once
#include "ui/lists/BaseListObj.h"
#include "ui/modal/BaseModal.h"
#include "util/Guid.h"

struct NpcCountry;
struct WarAlliance;

// One side.
struct WarSideObj : ui::Screen {
    ui::Text titleText, namesText, powerText, unitsText;
    ui::Slider slider;  // How many of those it sent are alive, in percent.
    ui::Slider share;   // Its part of all who fight.
    ui::Toggle isPlayerSide;
    SCREEN(WarSideObj, titleText, namesText, powerText, unitsText, slider, share, isPlayerSide)

    void UpdateObj(const WarAlliance& side, double allUnits);
};

struct CountryWarStatusModal : BaseModal {
    CountryWarStatusModal();

    // The player's side is the first.
    WarSideObj alliance1, alliance2;
    ui::Text yearsAtWarText;
    ui::Button surrenderBtn{"Surrender"}, allianceBtn{"Military Aid"}, reinforcementsBtn{"Reinforce"};
    ui::Button bottomCloseBtn{"Close"};
    SCREEN(CountryWarStatusModal, alliance1, alliance2, yearsAtWarText, surrenderBtn, allianceBtn, reinforcementsBtn,
           bottomCloseBtn)

    void UpdateModal();

    Guid warID;

private:
    // The war may have grown while the dialog waited, or ended.
    void OnShow() override;
};

// An ally, and the units that it would send.
struct WarAllyListObj : SelectableListObj {
    ui::Picture icon;
    ui::Text nameText, powerText, chanceText;
    SCREEN(WarAllyListObj, icon, nameText, powerText, chanceText)

    void UpdateObj(const NpcCountry& ally);
};
