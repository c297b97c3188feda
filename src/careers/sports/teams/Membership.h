// The only ways into and out of a team for the player. A team is in its league or in the player's slot, never in both
// or neither. These change the records and tell nothing: the dialogs, the diary and the save are the caller's.
#pragma once
#include "careers/sports/teams/SportTeam.h"

namespace SportsUtils {

struct TeamPlace {
    SportPosition position;
    bool isBenched;
};
// The player's best position, on the bench if its starter is stronger.
TeamPlace FindPlaceForPlayer(SportTeam& team);

// Both first leave the player's team of that sport. Neither makes a schedule.
void JoinAsAthlete(TeamPtr team, TeamPlace place);
void JoinAsCoach(TeamPtr team);
// A professional team takes every running big match with it. Nothing happens for a team that isn't the player's.
void LeaveTeam(TeamPtr team);

}  // namespace SportsUtils
