// The estate agent.
#pragma once
#include "util/Task.h"

struct GameData;
struct House;

namespace Homes {

// Who pays what for a house.
struct HouseBill {
    double cost = 0, partnerPaysAmount = 0;
};
HouseBill CalcHouseBill(const GameData& life, const House& house, int discountPct = 0);

Task<> ShowHouseListing(bool showLoading = false);
// Other houses, for life points.
void RerollHouses();

}  // namespace Homes
