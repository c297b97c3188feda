// The way into a team: a role, a team from the league's list, and for an athlete the tryouts.
#pragma once
#include "careers/sports/teams/SportTeam.h"
#include "util/Task.h"

namespace SportsUtils {

// Opens the player's team of that sport, or looks for one.
Task<> JoinOrViewSportsTeam(SportType sport);
Task<> HandleJoinLeague(SportLeagueType league, bool isCoach);
// A team holds one for the player in a year.
Task<> HandleTeamApplication(TeamPtr team);
Task<> HandleTeamCoachApplication(TeamPtr team);
// Gives the player a place in it, and the team its schedule.
Task<> HandleJoinTeamData(TeamPtr team);

}  // namespace SportsUtils
