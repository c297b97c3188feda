// A car, a boat or an aircraft in a list: at a dealer's with its make, or the player's own with its state.
#pragma once
#include "ui/lists/BaseListObj.h"
#include "ui/widgets/Tags.h"

struct Car;
struct Vehicle;

struct AssetListObj : SelectableListObj {
    ui::Picture icon;
    ui::Text nameText, priceText, upkeepText, detailsText, details2Text;
    ui::Text ageText, antiqueChanceText, antiqueTag{"Antique"}, conditionText;
    ui::Slider starCont, conditionsSlider;
    StatusTagGroup tagGroup;
    SCREEN(AssetListObj, icon, nameText, priceText, upkeepText, detailsText, details2Text, ageText, antiqueChanceText,
           antiqueTag, conditionText, starCont, conditionsSlider, tagGroup)

    void UpdateObj(const Car& car);
    void UpdateObj(const Vehicle& vehicle);

private:
    void ShowCosts(double price, double upkeep, bool isOwned);
    // Null where there is none to show.
    void ShowState(const Vehicle* owned);
};
