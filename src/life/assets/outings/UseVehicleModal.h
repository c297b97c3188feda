// Before a cruise or a flight: who comes along, and what it costs.
#pragma once
#include "ui/modal/BaseModal.h"

// Forward declarations will do, as the header only holds shared pointers to these two.
struct Person;
struct Vehicle;

struct UseVehicleModal : BaseModal {
    ui::Text vehicleSummaryText, guestCountText, maxCapacityText;
    ui::Text totalCostText, balanceText, socialEnergyCostText, socialEnergyText;
    ui::Text badConditionWarning, wearText, debtWarning;
    ui::Button editGuestsBtn{"Invite"}, useBtn, cancelBtn{"Cancel"};
    SCREEN(UseVehicleModal, vehicleSummaryText, guestCountText, maxCapacityText, totalCostText, balanceText,
           socialEnergyCostText, socialEnergyText, badConditionWarning, wearText, debtWarning, editGuestsBtn, useBtn,
           cancelBtn)

    void UpdateModal(std::shared_ptr<const Vehicle> used);

    // The guests without the player, who takes one place of the capacity.
    std::vector<std::shared_ptr<Person>> guestList;

private:
    // To be run again after each change of guestList.
    void ShowCosts();
    void HandleEditGuestBtnPress();

    // Null until UpdateModal; both private methods need it set.
    std::shared_ptr<const Vehicle> vehicle;
};
