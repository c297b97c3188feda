// What a ghost does to those who live with it, and how it is got rid of.
#pragma once
#include "life/assets/houses/House.h"
#include "util/Task.h"

#include <string>
#include <string_view>

namespace Homes {

// What a question or a warning says of the ghost: "may harm or even kill you".
std::string GhostRisk(std::string_view whom);

// Steps of the year.
void HandleHaunted();
// At 18, who has grown up with a ghost hears what it may do from now on, as whoever moves in does.
void WarnOfGhost();
Task<> HandleHuntGhost(HousePtr house);
// What a failed one may cost.
std::string HuntRisk();

}  // namespace Homes
