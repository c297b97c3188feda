/*
 * Lists the player's own houses and offers to buy or to reroll. The constructor sets the callbacks
 * once, while Update reads the current life again on each call. Below the minimum age a panel that
 * names that age replaces the list and the buttons.
 */
#include "life/assets/houses/HousesPage.h"

#include "core/GameData.h"
#include "life/assets/AssetType.h"
#include "life/assets/houses/Buying.h"
#include "life/assets/houses/HouseDetailsModal.h"
#include "life/assets/houses/HouseListObj.h"
#include "life/assets/houses/HouseUtils.h"
#include "meta/lifepoints/LpUtils.h"

#include <fmt/format.h>

#include <algorithm>

HousesPage::HousesPage() : housesLockedPanel(fmt::format("You can buy a house at {}.", MIN_ASSETS_AGE)) {
    ownedHouseListAdapter.Configure(SelectionMode::SINGLE_SELECT, OnPick<House>(Homes::HandleOwnedHouseClick));
    buyHouseBtn.onClick = [] { Homes::ShowHouseListing(); };
    rerollHousesBtn.onClick = Homes::RerollHouses;
}

void HousesPage::Update() {
    const GameData& life = Life();
    const bool isOfAge = life.age >= MIN_ASSETS_AGE;
    housesLockedPanel.SetActive(!isOfAge);
    ownedHouseListAdapter.SetActive(isOfAge);
    buyHouseBtn.SetActive(isOfAge);
    rerollHousesBtn.SetActive(isOfAge);
    LpUtils::SetUsable(rerollHousesBtn, LPItemType::HOUSE_REROLL);
    rerollCostText = LpUtils::LPCostString(LpUtils::GetConsumablePrice(LPItemType::HOUSE_REROLL));

    // A copy, since the partition below would otherwise reorder the houses in the life itself.
    std::vector<HousePtr> houses = life.ownedHouses;
    // Moves the house the player lives in to the top. The others keep their order, which a plain
    // partition wouldn't promise.
    std::ranges::stable_partition(houses,
                                  [&](auto& house) { return HouseUtils::IsCurrentPlayerResidence(life, *house); });
    ownedHouseListAdapter.SetItems<HouseListObj>(houses);
}
