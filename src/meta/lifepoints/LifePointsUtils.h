// Spending life points on what is used up at once.
#pragma once
#include "meta/lifepoints/LPItemType.h"

#include <functional>

namespace LifePointsUtils {

// Asks, or says why it can't be bought. `onPurchasedSuccess` runs once the points are taken; it saves the life.
void BuyInstantConsumable(LPItemType type, std::function<void()> onPurchasedSuccess);
// What gets dearer with each use starts again at its first price.
void ResetYearlyConsumedCounts();

}  // namespace LifePointsUtils
