// The professional athlete: going pro, the name that the fans shout, breaking a contract and retiring.
#pragma once
#include "careers/sports/teams/SportTeam.h"
#include "util/Task.h"

struct CareerRow;

namespace SportsUtils {

CareerRow MakeAthleteCareerRow(SportType sport);

// Shows what is missing.
bool CanBecomeProAthlete(SportType sport);
// Signs the team's offer. False when the player would rather not move, or not give up their career.
Task<bool> BecomeProAthlete(TeamPtr team);
Task<> ChangeNickname();

// A tenth of the whole contract for each year that is left of it.
double CalcContractPenalty(const SportTeam& team);
// Asks first. True when the player has paid and left. It doesn't save.
Task<bool> HandleBreakContract(TeamPtr team);
Task<> RetireProAthlete();

}  // namespace SportsUtils
