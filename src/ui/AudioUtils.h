// Which music fits a life, and in which file each piece and each effect lies.
#pragma once
#include "careers/music/MusicGenre.h"
#include "progression/Tier2Type.h"
#include "ui/AudioTypes.h"

#include <optional>
#include <string>

struct GameData;

namespace AudioUtils {

// The genre that a musician is best at, and how good that is.
struct TopGenre {
    MusicGenre genre;
    double level = 0;
};

// All that the choice of music depends on.
struct Situation {
    bool isJailed = false;
    Tier2Type career = Tier2Type::NONE;
    bool isAtWar = false;
    std::optional<TopGenre> topGenre;
};

Situation SituationOf(const GameData& life);
// Nothing for a musician who has no genre yet: what plays goes on.
std::optional<BGMType> GetBgmType(const Situation& situation);
BGMType GetMusicianBgmType(TopGenre top);

// Files of assets/.
std::string FileOf(BGMType type);
std::string FileOf(SFXType type);
inline constexpr char GENERIC_BUTTON_SFX[] = "sounds/button.ogg";
inline constexpr char ACHIEVED_ACHIEVEMENT_SFX[] = "sounds/achievement_reached.ogg";
inline constexpr char CLAIM_ACHIEVEMENT_SFX[] = "sounds/achievement_claimed.ogg";

}  // namespace AudioUtils
