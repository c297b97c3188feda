// The rules of traits: how experience becomes levels and levels become points, and how the player gains both.
#pragma once
#include "life/character/traits/Trait.h"
#include "util/OrderedMap.h"

#include <string>
#include <vector>

enum class Turn;
struct GainsListData;
struct LevelUpListData;
struct PlayerOtherSkills;
namespace ui {
struct Option;
}

struct TraitStaticData {
    std::string name, icon;
};

namespace TraitUtils {

inline constexpr double TRAIT_REQ_POWER_BASE = 25, TRAIT_REQ_BASE = 125;
inline constexpr int MAX_TRAIT_LEVEL = 50;
inline constexpr int MAX_FREE_RESETS = 2;
inline constexpr int MIN_AGE_TRAITS = 4;
inline constexpr int BONUS_POINTS_LEVEL = 5;

extern const OrderedMap<Trait, TraitStaticData> traitStaticDataDict;
const TraitStaticData& StaticData(Trait trait);
std::vector<std::string> GetTraitIcons(const std::vector<Trait>& traits);

// Levels
// All the experience that it takes to complete a level.
double GetTraitExpLevelReq(int level);
int GetTraitLevel(double experience);
int GetPlayerTraitLevel(Trait trait);
// The level of the mean experience.
int GetAvgTraitLevel(const OrderedMap<Trait, double>& traits);
// How far into its level that experience is, and how wide that level is.
double GetTraitCurrProgress(double experience);
double GetTraitNextLevelReq(double experience);
double GetTraitProgressPct(double experience);
std::string GetTraitProgressString(double experience);

// Points
int CalcBonusPointsForTraitLevel(int level);
OrderedMap<Trait, int> GenNewTraitPointsMap(const OrderedMap<Trait, double>& traits);
std::string GetTraitDisplayForDropdown(Trait trait, int pointsForTrait);
bool HasAvailableTraitAllocations();
// Gives the extra points to a record that was saved before there were any.
void CheckAndGiveBonusTraits(PlayerOtherSkills& skills);

// The player's gains
// Returns whether the level rose.
bool GainTraitExp(Trait trait, double gain, bool showLevelUpModal = true);
void GainMultiTraitExp(const OrderedMap<Trait, int>& gains, bool showLevelUpModal = true);
// Its two halves, for whoever has other news to tell in between.
std::vector<LevelUpListData> AddTraitGains(const OrderedMap<Trait, int>& gains);
void ShowLevelUps(const std::vector<LevelUpListData>& rows, Turn turn);
std::string GetTraitGainString(Trait trait, double gain);
// The rows of the gains dialog, to be made before the gains are applied.
std::vector<GainsListData> GenTraitsGainDataList(const OrderedMap<Trait, int>& gains);

}  // namespace TraitUtils
