// What makes a hero, what one is paid, and where one stands among the others.
#pragma once
#include "careers/hero/PowerType.h"
#include "core/stats/Stat.h"
#include "util/Gender.h"
#include "util/OrderedMap.h"
#include "util/Ranges.h"

#include <memory>
#include <vector>

struct GameData;
struct HeroData;
struct Rank;
struct TopHero;

namespace HeroUtils {

inline constexpr IntRange TRAINING_HEALTH = {10, 19};  // A year.

// By the best of looks, wits and charm. Where none stands out, any.
PowerType CalculatePowerType(const OrderedMap<Stat, int>& stats);
std::string GetRandomAvatarPath(Gender gender);
// A picture that suits the gender stays, and every one suits somebody nonbinary.
void FitAvatar(HeroData& hero, Gender gender);
// Without a name yet.
std::shared_ptr<HeroData> InitHero(const GameData& life);
std::vector<TopHero> GenerateTopHeroes();
void AdvanceTopHeroes(HeroData& hero);

// 1 to 11 among the rivals, 12 to 100 below them, or HeroData::UNRANKED.
int CalculateRanking(const HeroData& hero);
// Stores it, and counts it for the achievement.
void HandlePlayerHeroRanking(HeroData& hero);
void UpdateAchievements(const HeroData& hero);
// Stores the rank that the power has reached, and tells the diary of a new one. Returns the one before.
Rank UpdateRank(HeroData& hero);

double CalculateSalary(const HeroData& hero);
// For the finances: 0 for anybody who is no hero.
double GetYearlySalary(const GameData& life);
double CalculateTotalSidekickExpenses(const GameData& life);

// Nothing for no change.
std::string PowerLevelChangeString(int change);
std::string VillainWorldPowerChangeString(int change);
std::string GetObituary(const GameData& life);

}  // namespace HeroUtils
