/*
 * Translates what happens in sport into progress on achievements. Callers report a deed with its
 * sport or team, and the functions here choose the key and pass it to AchievementManager.
 * Thresholds for single matches and for famous players are tested here, before anything is
 * reported. No state is kept, so a repeated call reports the deed again.
 */
#include "careers/sports/SportAchievements.h"

#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/SportTeam.h"
#include "life/assets/contracts/Contract.h"
#include "progression/achievements/AchievementManager.h"
#include "util/ZtUtils.h"

using namespace AchievementUtils::SportAchievement;

namespace SportsUtils {
namespace {

constexpr int HATTRICK_GOALS = 3, DOUBLE_DIGITS = 10, STARS_OF_A_DREAM_TEAM = 5;
// A soccer match has fewer of them.
constexpr int BASKETBALL_FOUL_PLAY = 5, SOCCER_FOUL_PLAY = 2;

void Add(const char* key, int amount = 1) { AchievementManager::UpdateAchievement(key, amount, true); }

// Whatever isn't basketball gets the soccer key, so call this for the two team sports alone.
void AddOne(SportType sport, const char* basketballKey, const char* soccerKey) {
    Add(IsBasketball(sport) ? basketballKey : soccerKey);
}

}  // namespace

void HandlePlayerAmateurScoreAchievements(SportType sport, int pointsEarned, int pointsEarnedInMatch) {
    if (IsBasketball(sport)) {
        Add(Amateur::Basketball::POINTS, pointsEarned);
        // This is the total of the match so far and not a new amount, so it goes around Add, which
        // passes true as the last argument.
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
    // A win counts for one side: a professional win leaves the amateur key alone. Starters and
    // captains differ, as a professional one gets both keys.
    if (team.IsPro()) AddOne(team.sportType, Pro::Basketball::PRO_WINS, Pro::Soccer::PRO_WINS);
    else AddOne(team.sportType, Amateur::Basketball::WINS, Amateur::Soccer::WINS);
}

void HandleStarterAchievement(const SportTeam& team) {
    // The amateur key is counted at any level, and the professional one comes on top.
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
    // Its goal asks for a professional match, whatever the sport.
    if (has(FOULS, BASKETBALL_FOUL_PLAY)) Add(Pro::Basketball::FOUL_PLAY);
    // Soccer ends in this branch, so its matches can't reach the doubles. Five fouls in a soccer
    // match count for both foul goals, but two count for the soccer one alone.
    if (!IsBasketball(sport)) {
        if (has(FOULS, SOCCER_FOUL_PLAY)) Add(Pro::Soccer::FOUL_PLAY);
        if (has(POINTS, HATTRICK_GOALS)) Add(Pro::Soccer::PRO_HATTRICK);
        return;
    }
    constexpr SportStatType FEATS[] = {POINTS, ASSISTS, REBOUNDS, STEALS, BLOCKS};
    // Counts how many of the five feats reached ten. A match with 12 points, 11 rebounds and 10
    // assists gives 3, with 9 assists it gives 2.
    const auto doubles = std::ranges::count_if(FEATS, [&](SportStatType stat) { return has(stat, DOUBLE_DIGITS); });
    // Who plays the ball themselves has three of them more often than just two.
    if (doubles >= 2) Add(Pro::Basketball::PRO_DOUBLE_DOUBLE);
    // Not an alternative to the line before: three feats count for the double-double and the
    // triple-double.
    if (doubles >= 3) Add(Pro::Basketball::PRO_TRIPLE_DOUBLE);
}

void HandleStarsAchievement(const SportTeam& team) {
    const auto stars =
        std::ranges::count_if(team.allTeamMembersMap, [](const auto& entry) { return entry.second->isFamous; });
    // Five or more famous members add 1, not their number.
    if (stars >= STARS_OF_A_DREAM_TEAM) AddOne(team.sportType, Coach::DREAMTEAM, Coach::SUPERSTAR_SQUAD);
}

void HandleSigningAchievement(const Contract& contract) {
    // Signing at the offered terms earns nothing here; the contract must have been negotiated
    // higher.
    if (contract.IsNegotiatedHigher()) Add(Pro::PRO_TEAM_CONTRACT_SUCC);
}

}  // namespace SportsUtils
