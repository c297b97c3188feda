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
    return HOUSES_ON_OFFER + (LpUtils::HasItem(LPItemType::REAL_ESTATE_BROKER) ? RE_BROKER_HOUSE_LISTING_MAX_BOOST : 0);
}

}  // namespace

const std::vector<HousePtr>& HouseMarket::GetHouseList() {
    if (!isStale) return houseList;
    const bool canBeSpecial = std::ranges::count_if(houseList, &House::IsSpecial) < MAX_SPECIAL_GEN;
    std::vector<HousePtr> fresh;
    for (int tries = 0; fresh.size() < CalcMaxHouses(); tries++) {
        const HousePtr house = HouseUtils::GenerateHouse({canBeSpecial, true, true});
        if (tries >= MOST_TRIES_FOR_VARIETY || IsHouseRandomEnough(*house)) fresh.push_back(house);
    }
    std::ranges::stable_sort(fresh, {}, &House::price);
    houseList = std::move(fresh);
    isStale = false;
    return houseList;
}

bool HouseMarket::Take(const House& house) {
    return !isStale && std::erase_if(houseList, [id = house.id](const HousePtr& each) { return each->id == id; }) > 0;
}

// Unlike those that it follows.
bool HouseMarket::IsHouseRandomEnough(const House& house) const {
    return std::ranges::none_of(houseList, [&](const HousePtr& old) {
        return old->houseType == house.houseType && old->bedroom == house.bedroom && old->bath == house.bath;
    });
}
