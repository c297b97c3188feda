// What a ghost does to those who live with it, and how it is got rid of.
#pragma once
#include "life/assets/houses/House.h"
#include "util/Task.h"

namespace Homes {

// A step of the year.
void HandleHaunted();
Task<> HandleHuntGhost(HousePtr house);

}  // namespace Homes
