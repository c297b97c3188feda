// Teams that a save has brought back in pieces. Both work on a life that isn't the current one yet.
#pragma once

#include "util/Guid.h"

struct GameData;
struct SportTeam;

namespace SportsUtils {

// It has its coach, and whoever it lines up is a member.
bool IsWhole(const SportTeam& team, Guid playerId);
bool HasDamagedTeam(const GameData& life);
// Their whole league goes too, and is made anew when it is next needed. A player who was in it has no team.
void DropDamagedTeams(GameData& life);

}  // namespace SportsUtils
