// A house party: one a year in each of the player's houses.
#pragma once
#include "life/assets/houses/House.h"
#include "util/Task.h"

namespace Homes {

Task<> ThrowParty(HousePtr house);

}  // namespace Homes
