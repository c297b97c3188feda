// Who starts, who leads, where they play and what they wear: what an athlete asks of the coach, and a coach decides.
// Each ends when its last dialog is answered.
#pragma once
#include "careers/sports/teams/SportTeam.h"
#include "util/Task.h"

namespace SportsUtils {

Task<> BecomeStarter(TeamPtr team);
Task<> BecomeTeamCaptain(TeamPtr team);
// In percent, against whoever has the role. Somebody who is stronger than they are doesn't roll.
double CalcRoleChance(const SportTeam& team, Guid holderId, int leadershipLevel = 0);

Task<> ChangeTeamPosition(TeamPtr team, Guid memberId);
Task<> ChangeTeamJerseyNumber(TeamPtr team, Guid memberId);

Task<> AppointTeamCaptain(TeamPtr team, Guid memberId);
// Between the starters and the bench.
Task<> HandleAthleteSwap(TeamPtr team, Guid memberId);

}  // namespace SportsUtils
