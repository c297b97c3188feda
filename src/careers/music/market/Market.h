// The year of the player's catalogue. Plays and sales are totals since the release, and every year pays for all of
// them at this year's rates: what was once released keeps paying.
#pragma once
#include "careers/music/market/MusicPlatform.h"

#include <memory>
#include <vector>

struct GameData;
struct Song;

namespace MusicianUtils {

inline constexpr int RELEASED_YEARS_BEFORE_DECAY = 3;

// Draws this year's reach and royalty rate of each streaming platform.
void GeneratePlatformDynamicDict();
// Its usual values for the CD, and for a platform that this year's table lacks.
MusicPlatformDynamicData GetPlatformThisYear(MusicPlatform platform);
double CalcPlatformRevenue(MusicPlatform platform, double plays);

// What the next birthday pays, for the player's songs and albums and for their group's.
double CalcTotalEstimatedRevenue();
// The same for the ledger: nothing outside the career.
double GetYearlyRoyalties(const GameData& life);

// Pays the royalties, draws the new year's platforms, moves every song and album a year on, and tells the diary.
void SongsAndAlbumsAdvance();

double GetTotalRevenueForSongList(const std::vector<std::shared_ptr<Song>>& songs);

}  // namespace MusicianUtils
