// The world's stars as the player's guests: who may be asked, what they cost, and whether they say yes.
#pragma once
#include "careers/music/MusicGenre.h"

#include <memory>
#include <string>
#include <vector>

struct FamousPerson;

namespace MusicianUtils {

// The solo artists who haven't turned the player down this year, but for the partner and the members of the player's
// own group. They are grown-ups, and work with grown-ups.
std::vector<std::shared_ptr<FamousPerson>> GetFamousMusiciansDataList();

// After the record label's discount.
double GetArtistFee(const FamousPerson& artist);
// Whether the player can pay it. Who can't is told so.
bool CheckArtistFee(const FamousPerson& artist);

// In percent: the player's fame and best skill against theirs.
double GetArtistInviteSuccessRate(const FamousPerson& artist);
std::string GetArtistInviteSuccessRateString(const FamousPerson& artist);
bool IsArtistAttending(const FamousPerson& artist);

// Asks them, and tells their answer. The fee is paid when the song is written.
bool CheckFeaturedArtistInvitation(MusicGenre chosenGenre, const FamousPerson& artist);

}  // namespace MusicianUtils
