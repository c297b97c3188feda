#include "careers/sports/SportAchievements.h"

#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/SportTeam.h"
#include "progression/achievements/AchievementManager.h"
#include "util/ZtUtils.h"

using namespace AchievementUtils::SportAchievement;

namespace SportsUtils {
namespace {

constexpr int HATTRICK_GOALS = 3, DOUBLE_DIGITS = 10, FOULS_OF_FOUL_PLAY = 5;

void Add(const char* key, int amount = 1) { AchievementManager::UpdateAchievement(key, amount, true); }

void AddOne(SportType sport, const char* basketballKey, const char* soccerKey) {
    Add(IsBasketball(sport) ? basketballKey : soccerKey);
}

}  // namespace

void HandlePlayerAmateurScoreAchievements(SportType sport, int pointsEarned, int pointsEarnedInMatch) {
    if (IsBasketball(sport)) {
        Add(Amateur::Basketball::POINTS, pointsEarned);
        AchievementManager::UpdateAchievement(Amateur::Basketball::DOUBLEDIGITS, pointsEarnedInMatch, false);
    } else {
        Add(Amateur::Soccer::GOALS, pointsEarned);
        if (pointsEarnedInMatch >= HATTRICK_GOALS) Add(Amateur::Soccer::HATTRICK);
    }
}

void HandlePlayerPassAchievements(SportType sport, int passes) {
    Add(IsBasketball(sport) ? Amateur::Basketball::PASS : Amateur::Soccer::PASS, passes);
}

void HandlePlayerStealAchievements(SportType sport, int steals) {
    Add(IsBasketball(sport) ? Amateur::Basketball::STEALS : Amateur::Soccer::STEALS, steals);
}

void HandleMatchWinAchievements(const SportTeam& team) {
    if (team.IsPro()) AddOne(team.sportType, Pro::Basketball::PRO_WINS, Pro::Soccer::PRO_WINS);
    else AddOne(team.sportType, Amateur::Basketball::WINS, Amateur::Soccer::WINS);
}

void HandleStarterAchievement(const SportTeam& team) {
    AddOne(team.sportType, Amateur::Basketball::STARTER, Amateur::Soccer::STARTER);
    if (team.IsPro()) AddOne(team.sportType, Pro::Basketball::PRO_STARTER, Pro::Soccer::PRO_STARTER);
}

void HandleCaptainAchievement(const SportTeam& team) {
    AddOne(team.sportType, Amateur::Basketball::CAPTAIN, Amateur::Soccer::CAPTAIN);
    if (team.IsPro()) AddOne(team.sportType, Pro::Basketball::PRO_CAPTAIN, Pro::Soccer::PRO_CAPTAIN);
}

void HandleProMatchAchievements(SportType sport, const SportStatMap& matchStats) {
    using enum SportStatType;
    const auto has = [&](SportStatType stat, int least) { return ZtUtils::GetValue(matchStats, stat) >= least; };
    if (has(FOULS, FOULS_OF_FOUL_PLAY)) Add(Pro::Basketball::FOUL_PLAY);
    if (!IsBasketball(sport) && has(FOULS, FOULS_OF_FOUL_PLAY)) Add(Pro::Soccer::FOUL_PLAY);
    if (!IsBasketball(sport) && has(POINTS, HATTRICK_GOALS)) Add(Pro::Soccer::PRO_HATTRICK);
    if (IsBasketball(sport) && has(POINTS, DOUBLE_DIGITS) && has(ASSISTS, DOUBLE_DIGITS))
        Add(has(REBOUNDS, DOUBLE_DIGITS) ? Pro::Basketball::PRO_TRIPLE_DOUBLE : Pro::Basketball::PRO_DOUBLE_DOUBLE);
}

}  // namespace SportsUtils
