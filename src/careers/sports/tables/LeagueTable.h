// What never changes about the six leagues: in each team sport a top league, a second one and one for amateurs.
#pragma once
#include "careers/sports/SportTypes.h"
#include "util/Ranges.h"

#include <string>
#include <vector>

struct SportLeagueStaticData {
    static constexpr int TOP_TIER = 0, SECOND_TIER = 1, AMATEUR_TIER = -1;

    SportType sportType;
    SportLeagueType sportLeagueType;
    std::string name, icon, description;
    int tier = AMATEUR_TIER;
    IntRange skillLevelRange, coachLevelReqRange;

    // The amateurs have none of these.
    int leagueDBID = 0;  // Of its rows in sport_pro_teams.
    BigMatchType leagueBigMatchType = BigMatchType::NONE;
    DoubleRange annualSalaryRange = {}, coachSalaryRange = {}, sponsorPayoutRange = {};
    IntRange contractLengthRange = {}, winGameBonusPctRange = {}, bigWinBonusPctRange = {};
};

namespace SportsUtils {

// In the order in which they are offered.
const std::vector<SportLeagueStaticData>& GetAllLeagueData();
// Throws for NONE, which is the league of national teams.
const SportLeagueStaticData& GetStaticData(SportLeagueType league);

// NONE for a sport without teams.
SportLeagueType GetAmateurLeague(SportType sport);
SportLeagueType GetBestSportLeague(SportType sport);
bool IsAmateurLeague(SportLeagueType league);

}  // namespace SportsUtils
