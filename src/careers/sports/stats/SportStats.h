// What one person has done in one sport: points, shots, fouls.
#pragma once
#include "careers/sports/SportTypes.h"
#include "progression/T2Data.h"

#include <map>
#include <string>
#include <vector>

struct SportStatsData {
    SportStatsData() = default;
    explicit SportStatsData(SportType sportType);

    // To all three maps. A percentage isn't added up: it follows its counts.
    void Add(SportStatType stat, double change);
    void ResetTeamStatsMap();
    void ResetSeasonStatsMap();

    SportType sportType = SportType::BASKETBALL;
    SportStatMap allTimeStatsMap, teamStatsMap, seasonStatsMap;
    FIELDS(sportType, allTimeStatsMap, teamStatsMap, seasonStatsMap)
};

// The base of whatever keeps somebody's statistics.
struct SportsData : T2Data {
    // Made when it is first asked for.
    SportStatsData& GetStatsForSportType(SportType sport) {
        return statsDataMap.try_emplace(sport, sport).first->second;
    }

    std::map<SportType, SportStatsData> statsDataMap;
    DERIVED_FIELDS(T2Data, statsDataMap)
};

// One line of a sheet of statistics.
struct SportStatListData {
    SportStatType statType;
    std::string statName;
    double statValue = 0;
    bool isPercent = false;
};

namespace SportsUtils {

// Every statistic that the sport shows, at 0.
SportStatMap GetInitSportStatsMapForSport(SportType sport);
// Made of tried, from 0 to 100. 0 for a statistic that is no percentage.
double CalcStatPercentage(SportStatType stat, const SportStatMap& stats);
// Keeps the percentages true.
void AddToStat(SportStatMap& stats, SportStatType stat, double change);
std::vector<SportStatListData> GenStatDataList(SportType sport, const SportStatMap& stats);

}  // namespace SportsUtils
