// How well known somebody is. Fame isn't saved: it is the followers, read through a logarithmic scale of levels.
#pragma once
#include <string>
#include <vector>

struct GameData;

enum class FamePerk {
    HEIRLOOM_1,
    HEIRLOOM_2,
    HEIRLOOM_3,
    FREE_CLUB,
    FAME_EXCLUSIVE_GIFTS,
    FAME_EXCLUSIVE_HANGOUT,
    FAME_FRIEND_ENCOUNTERS,
    FAME_ZEDEVU_ENCOUNTERS,
};

struct FamePerkData {
    FamePerk perk;
    int fameLevelRequired;
    std::string iconName, title, desc;
};

namespace FameUtils {

inline constexpr int MAX_FAME_LEVEL = 99;

// Levels. The player's fame is their followers plus one.
int GetFameLevel(double fame);
int GetFameLevel(const GameData& gd);
int GetCurrentFameLevel();
// Where that level ends and the next begins.
double GetFameRequiredForLevel(int level);
std::string GetFameTitle(int fameLevel);
std::string GetCurrentFameTitle();

// Through the current level, in percent.
double GetFameProgress();
// "1,000/2,000"
std::string GetFameProgressString();
// To show: whole, and no more than the last level asks for.
double GetFollowers();

// Perks, in the order of their levels. Who is under 18 hears nothing of clubs.
std::vector<FamePerkData> GetPerks();
const FamePerkData& GetPerk(FamePerk perk);
bool IsPerkActive(FamePerk perk);
// What stays hidden until its perk is active.
inline const std::vector fameExclusiveGiftIds = {50, 51, 52, 53};
inline const std::vector fameExclusiveQualityTimeIds = {56, 57, 58};

// Before the followers change. A new level is announced after whatever earned it has been told.
void CheckFameLevelUp(double followerChange);

}  // namespace FameUtils
