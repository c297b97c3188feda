// For tests and the playtest: the shortest way to a professional team's bench.
#pragma once
#include "careers/sports/teams/SportTeam.h"

// The player, made an adult if need be, coaches a team of that league and tier, at the level that it asks for and with
// a budget of which nothing is allocated. The dialogs that tell of it are dropped.
TeamPtr MakeProCoach(SportLeagueType league, int teamTier = 0);
