// The yearly awards: who is nominated, who wins, and the night on which it is told.
#pragma once
#include "careers/music/awards/MusicAward.h"

namespace MusicianUtils {

inline constexpr char AWARD_CEREMONY_NAME[] = "Jammy Awards";
// What a nomination takes, more or less.
inline constexpr double PLAYS_OF_BEST_SONG = 220'000'000, PLAYS_OF_BEST_ALBUM = 800'000;

std::string GetAwardName(MusicAwardCategory category);
// "Jammy Awards #41"
std::string GetAwardCeremonyName(int ceremonyNum, bool numberNewLine = false);

// Somebody else, of the award's type.
void InventWinner(MusicAward& award);

// Steps of the year. The first makes up a winner for each award, whom the player may then beat.
void GenerateYearlyAwards();
void CheckAwardNominations();

// The player's trophies.
void ViewAwards();

}  // namespace MusicianUtils
