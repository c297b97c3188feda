// This year's homes for rent, and how one is taken.
#pragma once
#include "life/assets/renting/PropertyRentalContract.h"
#include "util/Task.h"

struct GameData;

namespace Homes {

// The same all year, until the player moves. The cheapest comes first.
const std::vector<LeasePtr>& GenerateRentalProperties(GameData& life);
// False when it was left without a contract.
Task<bool> ShowRentalProperties();

}  // namespace Homes
