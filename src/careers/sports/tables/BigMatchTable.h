// What never changes about the six big matches: one for each professional league, and two between nations.
#pragma once
#include "careers/sports/SportTypes.h"
#include "careers/sports/tournaments/BigMatchAward.h"
#include "util/Gradient.h"

#include <map>

struct BigMatchStaticData {
    const BigMatchAward& GetWinnersAward() const { return possibleAwards.at(TournamentRoundAwardType::FINALS_WINNER); }

    BigMatchType bigMatchType;
    SportType sportType;
    int yearsPerCycle = 0, numberOfTeams = 0;
    std::string eventName, imgPath;
    Gradient gradient;
    std::map<TournamentRoundAwardType, BigMatchAward> possibleAwards = {};  // A winner gets a copy.
    std::vector<int> likelyWinners = {};  // The countries that are always in a national one.
};

namespace SportsUtils {

// Throws for NONE.
const BigMatchStaticData& GetStaticData(BigMatchType type);
bool IsBigMatchTypeLeagueType(BigMatchType type);
// The most games that a series of it can take.
int GetBestOf(BigMatchType type);
// Any of its colours.
Color GetBigMatchBkgColor(BigMatchType type);

}  // namespace SportsUtils
