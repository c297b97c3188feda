// A draft becomes a single, and money makes a single popular.
#pragma once
#include "careers/music/market/MusicPlatform.h"
#include "util/Task.h"

#include <memory>
#include <vector>

struct Song;

namespace MusicianUtils {

inline constexpr int SONG_RELEASE_FOCUS_COST = 5, SONG_PROMOTE_FOCUS_COST = 5;
// The least that brings a song 1% of popularity.
inline constexpr double MIN_PROMOTION_SPEND = 11'112;

// Asks for the platforms, releases it and tells of it.
Task<> ReleaseSong(std::shared_ptr<Song> song);
// Only the release, on the side that wrote it. Gives its first plays.
double ReleaseSongAndGetPlays(std::shared_ptr<Song> song, const std::vector<MusicPlatform>& selectedPlatforms);
// Whoever has recorded a song knows it a little.
void LearnByRecording(Song& song);
// A record label lets nothing poor out.
bool CheckSongQuality(const Song& song, bool showModal = true);

// Once a year for one song. All of them together can be promoted again and again.
Task<> PromoteSong(std::shared_ptr<Song> song);
Task<> PromoteAllSongs();
// What the player pays of that amount, beside their record label.
double CalcPromotionCost(double amount);
int CalcSongPopularityFromPromotion(double moneySpent);
// The least that brings a song so much popularity.
double CalcPromotionFor(int popularity);
int CalcMultiPromoFocusCost(int songsToPromo);

}  // namespace MusicianUtils
