// Dealing with another nation in peace. A gesture counts by how large it is beside what that nation has.
#pragma once
#include "util/Guid.h"
#include "util/Task.h"

namespace Diplomacy {

// Nothing for `targetPercent` of the other's stock, and a point for every 2.5 times as much or as little.
int CalcScaledRelationChange(double targetValue, double amount, double targetPercent, int maxLoss, int maxGain);

// These do nothing when that nation is gone or at war.
Task<> TradeCountry(Guid partnerID);
Task<> GiftCountry(Guid partnerID);
Task<> BribeCountry(Guid partnerID);

// Once a year, a friend may offer goods.
void RollNpcTrade();

}  // namespace Diplomacy
