// What the text tokens ask of the life that is being played. Each gives an empty text where the life has no such thing.
// Its source file holds all of ZtUtils that reads the running game, so that the rest knows nothing of it.
#pragma once
#include <string>

namespace ZtUtils::CurrentLife {

// Of the outing that an event last offered.
std::string DateName();
std::string DateCost();

std::string PartnerName();
std::string PartnerFirstName();
std::string CompanyName();
std::string OrgName();
// In bold.
std::string ProSportTeam();
// Of the parent that the event is about: "mother", "step-father".
std::string ParentDesignation();

}  // namespace ZtUtils::CurrentLife
