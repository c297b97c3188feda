// A house as a row: for sale, for rent, owned or lived in.
#pragma once
#include "ui/lists/BaseListObj.h"
#include "ui/widgets/Sliders.h"
#include "ui/widgets/Tags.h"

struct House;
struct PropertyRentalContract;

struct HouseListObj : SelectableListObj {
    ui::Picture icon;  // Its colour is that of a rare house.
    ui::Text nameText, priceText, upkeepText, capacityText, countryText;
    ui::Picture flag;
    StarContainer starCont{3};
    StatusTagGroup tagGroup;
    SCREEN(HouseListObj, icon, nameText, priceText, upkeepText, capacityText, countryText, flag, starCont, tagGroup)

    // Shows its value and its tax.
    void UpdateObj(const House& house, std::optional<TagData> firstTag = {});
    // Shows its rent.
    void UpdateObj(const PropertyRentalContract& lease);
    // After UpdateObj: what the player would pay for it.
    void ShowOffer(const House& house, double cost, bool isAffordable);
};
