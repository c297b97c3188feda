// For tests and the playtest: the shortest way to a professional contract.
#pragma once
#include "careers/sports/teams/SportTeam.h"
#include "util/Task.h"

// Makes the league first, if need be.
Task<TeamPtr> FindTeamOfTier(SportLeagueType league, int tier);

// The player, made an adult if need be, signs with a team of that league and tier, with every skill at that level. The
// dialogs that tell of it are dropped.
TeamPtr MakeProAthlete(SportLeagueType league, int skillLevel, int teamTier = 0);
