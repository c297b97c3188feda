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

double SumOfShares(const SportTeam& team) {
    const SportSkillMap own = GetEntityEffectiveSportSkillMap(nullptr);
    double sum = 0;
    for (const auto& [skill, required] : team.minSkillReqDict)
        sum += 100.0 / double(team.minSkillReqDict.size()) * own.at(skill) / std::max(required, 1);
    return sum;
}

std::string Yours(int level, int required) {
    return ApplyTextSizeOnString(" " + Needed(fmt::format("(Yours: {})", BoldText(level)), level >= required),
                                 STAT_CHANGE_STRING_FONT_SIZE);
}

}  // namespace

void UpdateTryoutsReq(SportTeam& team) {
    team.minSkillReqDict =
        GenTeamSportSkillReqDict(team.sportType, team.tier, team.isJuniorTeam, team.IsPro(), team.sportLeagueType);
}

double CalcTryoutSuccessRate(const SportTeam& team) {
    return std::clamp(RandomPercentSymmetricalRounded(SumOfShares(team), RATE_SPREAD_PCT), 0.0, 100.0);
}

double CalcExpectedTryoutRate(const SportTeam& team) { return std::clamp(Round(SumOfShares(team)), 0.0, 100.0); }

std::string GetSkillReqString(const SportTeam& team, bool showPlayerLevel) {
    const SportSkillMap own = GetEntityEffectiveSportSkillMap(nullptr);
    std::vector<std::string> lines;
    for (const auto& [skill, required] : team.minSkillReqDict)
        lines.push_back(
            GetStaticData(skill).GetDisplayName() + ": Level " +
            (showPlayerLevel ? BoldText(required) + Yours(own.at(skill), required) : std::to_string(required)));
    return CombineStringListToString(lines, "\n");
}

void GenerateCoachLevelReq(SportTeam& team) {
    team.coachLevelReq =
        team.IsPro()
            ? RandomRangeInclusive(RangeOfTier(GetStaticData(team.sportLeagueType).coachLevelReqRange, team.tier))
            : team.tier;
}

bool MeetsTeamCoachLevelReq(const SportTeam& team) {
    return GetPlayerCoachLevel(team.sportType).GetCurrLevel() >= team.coachLevelReq;
}

std::string GetCoachLevelReqString(const SportTeam& team, bool showPlayerLevel) {
    const int own = GetPlayerCoachLevel(team.sportType).GetCurrLevel();
    return fmt::format("{}: {}{}", Constants::Coach::COACH_LEVEL_TERM, BoldText(team.coachLevelReq),
                       showPlayerLevel ? Yours(own, team.coachLevelReq) : "");
}

}  // namespace SportsUtils
