// What the teams of the world do without the player: their matches, and their year.
#pragma once
#include "careers/sports/teams/SportTeam.h"

struct SportLeague;

namespace SportsUtils {

// The chance of the first, in percent: 50 between equals, and never below 5 or above 95.
double CalcWinChance(double strength1, double strength2);
// The id of the winner. It enters no record.
Guid SimulateMatch(SportTeam& team1, SportTeam& team2);
// One round for all but the player's team and its opponent. It enters their records and the league's table.
void SimulateOtherTeamsInLeagueMatches(SportLeague& league, Guid playerTeamMatchOpponentID);

// The teams ask other things of coaches and athletes, everybody is a year older, and gaps in the rosters are filled.
void WorldSportTeamsAdvance();

}  // namespace SportsUtils
