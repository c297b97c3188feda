// The teams of a big match between nations. They are made for it alone, and their athletes are copies: nothing that
// happens to one there reaches their club.
#pragma once
#include "careers/sports/teams/SportTeam.h"

namespace SportsUtils {

// At each position the first athlete of that country who is found in the leagues, or else a new one.
TeamPtr GenerateBestPossibleNationalTeam(int countryID, SportType sport);
// The player's opponents: the favourites, and any others.
std::vector<TeamPtr> GenerateNationalBigMatchTeams(BigMatchType type);
// The player starts in it: unless a position is given, where they play for their club.
TeamPtr GeneratePlayerNationalTeam(BigMatchType type, std::optional<SportPosition> position = {});

}  // namespace SportsUtils
