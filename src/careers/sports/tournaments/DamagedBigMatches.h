// Tournaments that a save has brought back in pieces. These work on a life that isn't the current one yet.
#pragma once

struct BigMatchData;
struct GameData;

namespace SportsUtils {

// What would keep it from being shown or played to its end: "has no match to play". Null for a sound one.
const char* FindFlaw(const BigMatchData& bigMatch);

bool HasDamagedBigMatch(const GameData& life);
// The player misses that edition.
void DropDamagedBigMatches(GameData& life);

}  // namespace SportsUtils
