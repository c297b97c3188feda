/*
 * Sets what a team asks of the player and measures the player against it. The skills asked for and
 * the coach level are stored on the team by UpdateTryoutsReq and GenerateCoachLevelReq, and the
 * other functions only read them, so those two come first. Both tryout rates rest on the same sum
 * of shares, and both texts share one way of showing the player's own level.
 */
#include "careers/sports/teams/Tryouts.h"

#include "careers/sports/SportConstants.h"
#include "careers/sports/skills/SkillLevels.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/SportTeam.h"
#include "util/ZtUtils.h"
#include "util/ZtUtils/Needs.h"

#include <fmt/format.h>

using namespace ZtUtils;

namespace SportsUtils {
namespace {

constexpr double RATE_SPREAD_PCT = 2;

// Each skill has an equal share of 100, scaled by the player's level over the level asked. With
// two skills asked at 5 and levels of 7 and 3, that is 70 + 30 = 100. The sum isn't capped here,
// and it is 0 when nothing is asked.
double SumOfShares(const SportTeam& team) {
    const SportSkillMap own = GetEntityEffectiveSportSkillMap(nullptr);
    double sum = 0;
    // A requirement of 0 is divided by as 1. The player's map must hold each skill asked for, as
    // at() throws otherwise.
    for (const auto& [skill, required] : team.minSkillReqDict)
        sum += 100.0 / double(team.minSkillReqDict.size()) * own.at(skill) / std::max(required, 1);
    return sum;
}

// "Jumping: Level 5 (Yours: 7)". What the player lacks begins with a cross.
std::string BesideYours(const std::string& asked, int required, int level) {
    const bool isMet = level >= required;
    const std::string yours = StringConditionColor(fmt::format(" (Yours: {})", BoldText(level)), isMet);
    return (isMet ? "" : Needed("", false)) + asked + BoldText(required) +
           ApplyTextSizeOnString(yours, STAT_CHANGE_STRING_FONT_SIZE);
}

}  // namespace

void UpdateTryoutsReq(SportTeam& team) {
    team.minSkillReqDict =
        GenTeamSportSkillReqDict(team.sportType, team.tier, team.isJuniorTeam, team.IsPro(), team.sportLeagueType);
}

double CalcTryoutSuccessRate(const SportTeam& team) {
    // The limits are applied after the spread, so chance can't push the rate below 0 or above 100.
    return std::clamp(RandomPercentSymmetricalRounded(SumOfShares(team), RATE_SPREAD_PCT), 0.0, 100.0);
}

double CalcExpectedTryoutRate(const SportTeam& team) { return std::clamp(Round(SumOfShares(team)), 0.0, 100.0); }

std::string GetSkillReqString(const SportTeam& team, bool showPlayerLevel) {
    const SportSkillMap own = GetEntityEffectiveSportSkillMap(nullptr);
    std::vector<std::string> lines;
    for (const auto& [skill, required] : team.minSkillReqDict) {
        const std::string asked = GetStaticData(skill).GetDisplayName() + ": Level ";
        lines.push_back(showPlayerLevel ? BesideYours(asked, required, own.at(skill))
                                        : asked + std::to_string(required));
    }
    return CombineStringListToString(lines, "\n");
}

void GenerateCoachLevelReq(SportTeam& team) {
    // A professional team draws its level from its tier's range, so another call may change it.
    // For the others it is the tier itself.
    team.coachLevelReq =
        team.IsPro()
            ? RandomRangeInclusive(RangeOfTier(GetStaticData(team.sportLeagueType).coachLevelReqRange, team.tier))
            : team.tier;
}

bool MeetsTeamCoachLevelReq(const SportTeam& team) {
    return GetPlayerCoachLevel(team.sportType).GetCurrLevel() >= team.coachLevelReq;
}

std::string GetCoachLevelReqString(const SportTeam& team, bool showPlayerLevel) {
    const std::string asked = std::string(Constants::Coach::COACH_LEVEL_TERM) + ": ";
    return showPlayerLevel ? BesideYours(asked, team.coachLevelReq, GetPlayerCoachLevel(team.sportType).GetCurrLevel())
                           : asked + BoldText(team.coachLevelReq);
}

}  // namespace SportsUtils
