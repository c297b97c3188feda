/*
 * Keeps three parallel tallies of a person's counts and works the percentages out from them.
 * Changes go from Add through AddToStat, which recalculates a percentage when one of its two
 * counts changes. The rows for display are read back in the sport's own order.
 */
#include "careers/sports/stats/SportStats.h"

#include "careers/sports/tables/SportTables.h"
#include "util/ZtUtils/Collections.h"

using namespace SportsUtils;
using ZtUtils::GetValue;

namespace {

using enum SportStatType;

constexpr struct {
    SportStatType percentage, made, tried;
} RATES[] = {{SHOT_PERCENTAGE, SHOTS_MADE, SHOTS}, {THREE_POINTERS_PERCENTAGE, THREE_POINTERS_MADE, THREE_POINTERS}};

}  // namespace

// The team and season maps are copies of the first one, so allTimeStatsMap has to stay declared
// before them.
SportStatsData::SportStatsData(SportType sportType)
    : sportType(sportType),
      allTimeStatsMap(GetInitSportStatsMapForSport(sportType)),
      teamStatsMap(allTimeStatsMap),
      seasonStatsMap(allTimeStatsMap) {}

void SportStatsData::Add(SportStatType stat, double change) {
    for (SportStatMap* stats : {&allTimeStatsMap, &teamStatsMap, &seasonStatsMap}) AddToStat(*stats, stat, change);
}

void SportStatsData::ResetTeamStatsMap() { teamStatsMap = GetInitSportStatsMapForSport(sportType); }
void SportStatsData::ResetSeasonStatsMap() { seasonStatsMap = GetInitSportStatsMapForSport(sportType); }

namespace SportsUtils {

// A sport whose row lists no statistics, such as golf, gets an empty map.
SportStatMap GetInitSportStatsMapForSport(SportType sport) {
    SportStatMap stats;
    for (const SportStatType stat : GetStaticData(sport).statTypes) stats[stat] = 0;
    return stats;
}

// 3 made of 4 tried gives 75. With none tried the divisor is 1, not 0.
double CalcStatPercentage(SportStatType stat, const SportStatMap& stats) {
    for (const auto& rate : RATES)
        if (rate.percentage == stat)
            return GetValue(stats, rate.made) / std::max(GetValue(stats, rate.tried), 1.0) * 100;
    return 0;
}

void AddToStat(SportStatMap& stats, SportStatType stat, double change) {
    // A direct change to a percentage is dropped, as the next count would overwrite it anyway.
    if (IsStatPercentage(stat)) return;
    stats[stat] += change;
    for (const auto& rate : RATES) {
        if (stat != rate.made && stat != rate.tried) continue;
        const double percentage = CalcStatPercentage(rate.percentage, stats);
        // This may add a key that the sport doesn't list: SHOTS in soccer also writes
        // SHOT_PERCENTAGE. GenStatDataList goes by the sport's list and leaves it out.
        stats[rate.percentage] = percentage;
    }
}

std::vector<SportStatListData> GenStatDataList(SportType sport, const SportStatMap& stats) {
    std::vector<SportStatListData> rows;
    for (const SportStatType stat : GetStaticData(sport).statTypes)
        rows.push_back({stat, GetSportStatName(sport, stat), GetValue(stats, stat), IsStatPercentage(stat)});
    return rows;
}

}  // namespace SportsUtils
