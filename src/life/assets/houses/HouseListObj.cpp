/*
 * Fills a row from a house or a lease. A lease's row is first filled as a house, and then the rent
 * takes the place of the price and the tax is hidden. ShowOffer also builds on a row that is
 * already filled.
 */
#include "life/assets/houses/HouseListObj.h"

#include "core/GameData.h"
#include "life/assets/houses/HouseUtils.h"
#include "life/assets/renting/PropertyRentalContract.h"
#include "ui/Palette.h"
#include "util/ZtUtils/Countries.h"
#include "util/ZtUtils/Formats.h"

#include <fmt/format.h>

using namespace ZtUtils;

void HouseListObj::UpdateObj(const House& house, std::optional<TagData> firstTag) {
    ID = house.id.ToString();
    icon = house.GetHouseIconPath();
    icon.SetColor(HouseUtils::GetRarityColor(house.rarity));
    nameText = house.GetDisplayName();
    priceText = MoneyFormat(house.price);
    upkeepText = fmt::format("Property Tax: {}/yr", MoneyFormat(house.tax));
    // A lease hides this text, so a row that shows a house after a lease has to switch it on
    // again.
    upkeepText.SetActive(true);
    capacityText = fmt::format("{} people", house.CalcCapacity());
    countryText = GetCountryStringFromID(house.countryID);
    flag = GetCountryFlagIconNameByCountryID(house.countryID);
    starCont.SetStars(house.GetHouseTier());

    std::vector<TagData> tags = HouseUtils::GetTags(house);
    if (firstTag) tags.insert(tags.begin(), *firstTag);
    tagGroup.SetTags(std::move(tags));
}

void HouseListObj::UpdateObj(const PropertyRentalContract& lease) {
    UpdateObj(*lease.house, lease.isSigned ? std::optional(TagData{"Rental", PALETTE.lamp}) : std::nullopt);
    priceText = MoneyFormat(lease.GetAnnualRent()) + "/yr";
    upkeepText.SetActive(false);
}

void HouseListObj::ShowOffer(const House& house, double cost, bool isAffordable) {
    priceText = MoneyDisplayWithReq(cost, isAffordable);
    // Puts the value above the tax line by reading back the text that UpdateObj wrote. A second
    // call without UpdateObj in between would stack the value twice.
    if (cost < house.price) upkeepText = fmt::format("Value: {}\n{}", MoneyFormat(house.price), upkeepText.Get());
}
