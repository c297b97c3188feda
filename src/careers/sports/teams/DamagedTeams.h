// Teams that a save has brought back in pieces. Both work on a life that isn't the current one yet.
#pragma once

struct GameData;

namespace SportsUtils {

bool HasDamagedTeam(const GameData& life);
// With their whole league, which is made anew when it is next needed. A player who was in it has no team.
void DropDamagedTeams(GameData& life);

}  // namespace SportsUtils
