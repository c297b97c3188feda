/*
 * Holds the houses on offer and makes them on demand: Renew marks the list as stale, and the next
 * GetHouseList replaces it. The old list stays until then, because GenerateHouses compares the new
 * houses with it.
 */
#include "life/assets/houses/HouseMarket.h"

#include "life/assets/houses/HouseUtils.h"
#include "meta/lifepoints/LpUtils.h"

#include <algorithm>

namespace {

constexpr int HOUSES_ON_OFFER = 10, RE_BROKER_HOUSE_LISTING_MAX_BOOST = 5;
// After a year with so many castles and pagodas comes one with none.
constexpr int MAX_SPECIAL_GEN = 5;
constexpr int MOST_TRIES_FOR_VARIETY = 200;

size_t CalcMaxHouses() {
    return HOUSES_ON_OFFER +
           (LpUtils::IsItemOn(LPItemType::REAL_ESTATE_BROKER) ? RE_BROKER_HOUSE_LISTING_MAX_BOOST : 0);
}

bool IsHouseRandomEnough(const House& house, const std::vector<HousePtr>& others) {
    return std::ranges::none_of(others, [&](const HousePtr& other) {
        return other->houseType == house.houseType && other->bedroom == house.bedroom && other->bath == house.bath;
    });
}

}  // namespace

const std::vector<HousePtr>& HouseMarket::GetHouseList() {
    if (isStale) houseList = GenerateHouses(houseList);
    isStale = false;
    return houseList;
}

bool HouseMarket::Take(const House& house) {
    // A stale list sells nothing, even though the old houses are still in it.
    return !isStale && std::erase_if(houseList, [id = house.id](const HousePtr& each) { return each->id == id; }) > 0;
}

std::vector<HousePtr> HouseMarket::GenerateHouses(const std::vector<HousePtr>& lastYears) {
    const bool canBeSpecial = std::ranges::count_if(lastYears, &House::IsSpecial) < MAX_SPECIAL_GEN;
    std::vector<HousePtr> houses;
    // Up to the 200th try, a house that shares type, bedrooms and baths with one of last year's is
    // thrown away. After that each house is taken, so the loop ends even if the tables offer
    // little variety. Houses of the same year aren't compared and may be alike.
    for (int tries = 0; houses.size() < CalcMaxHouses(); tries++) {
        const HousePtr house = HouseUtils::GenerateHouse({canBeSpecial, true, true});
        if (tries >= MOST_TRIES_FOR_VARIETY || IsHouseRandomEnough(*house, lastYears)) houses.push_back(house);
    }
    std::ranges::stable_sort(houses, {}, &House::price);
    return houses;
}
