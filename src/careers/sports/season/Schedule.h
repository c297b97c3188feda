// The matches that a team of the player's has yet to play this year. Both of these may have to make the league first.
#pragma once
#include "careers/sports/teams/SportTeam.h"
#include "util/Task.h"

namespace SportsUtils {

inline constexpr int USUAL_NUMBER_OF_MATCHES = 0;

// In place of those that it had: against teams no better than itself, and none of them twice.
Task<> GenerateTeamMatchesForTeam(TeamPtr team, int matchesToGen = USUAL_NUMBER_OF_MATCHES);
// Plans anew if an opponent is no more, and brings the history of an older save into today's form.
Task<> CheckAndFixTeamMatches(TeamPtr team);

}  // namespace SportsUtils
