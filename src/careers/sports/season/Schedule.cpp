/*
 * Plans a year of matches for a team and mends its match lists. Planning waits for the league,
 * shuffles its teams, sorts them by tier and replaces the upcoming matches with the first of them.
 * Mending converts the old history and plans again when an upcoming match has lost one of its
 * sides.
 */
#include "careers/sports/season/Schedule.h"

#include "careers/sports/SportConstants.h"
#include "careers/sports/leagues/SportLeague.h"
#include "careers/sports/matches/SportTeamMatchData.h"
#include "core/GameData.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;

namespace SportsUtils {

Task<> GenerateTeamMatchesForTeam(TeamPtr team, int matchesToGen) {
    const LifeToken life;
    co_await CheckAndGenSportLeagueFromType(team->sportLeagueType);
    // During the wait the life may have ended or the player may have left the team, so both are
    // checked before anything is written.
    if (!life.IsCurrent() || !team->IsPlayerTeam()) co_return;

    if (matchesToGen == USUAL_NUMBER_OF_MATCHES)
        matchesToGen = RandomRangeInclusive(team->IsPro() ? Constants::PRO_TEAM_SPORT_MATCHES_PER_YEAR_RANGE
                                                          : Constants::AMATEUR_TEAM_SPORT_MATCHES_PER_YEAR_RANGE);
    // Coaches move teams between the tiers. Where too few equals are left, the next better ones step in.
    std::vector<TeamPtr> opponents =
        ShuffleListAndGetAsNew(GetValues(FindCurrentLeague(team->sportLeagueType)->sportTeams));
    // Every tier up to the team's own gets the same key, and the stable sort leaves those teams
    // shuffled. For a team of tier 3, tiers 1, 5, 3 and 4 get the keys 3, 5, 3 and 4, so the one
    // of tier 5 comes last.
    std::ranges::stable_sort(opponents, {}, [&](const TeamPtr& other) { return std::max(other->tier, team->tier); });

    team->upcomingMatchList.clear();
    for (const TeamPtr& opponent : GetElements(opponents, matchesToGen))
        team->upcomingMatchList.push_back(SportTeamMatchData::Create(team, opponent));
}

Task<> CheckAndFixTeamMatches(TeamPtr team) {
    auto& history = team->newMatchHistoryList;
    // Entries in the old list mean that the conversion is still due, so the new list is built
    // afresh. The exchange below empties the old one, and the next call leaves the result alone.
    if (!team->matchHistoryList.empty()) history.clear();
    for (const MatchPtr& match : std::exchange(team->matchHistoryList, {}))
        if (match->teamMatchDataMap.contains(team->id) &&
            match->teamMatchDataMap.contains(match->GetOtherTeamId(team->id)))
            history.push_back(SportTeamMatchHistoryData::Of(team->id, *match, false));
    std::erase_if(history, [](const auto& entry) { return entry.team1Id.IsEmpty() || entry.team2Id.IsEmpty(); });

    // Both teams must be found and both must have their data in the match. A single void match is
    // enough to replace the whole schedule.
    const auto isVoid = [](const MatchPtr& match) {
        return !match->GetTeam1() || !match->GetTeam2() || !match->teamMatchDataMap.contains(match->team1Id) ||
               !match->teamMatchDataMap.contains(match->team2Id);
    };
    if (std::ranges::any_of(team->upcomingMatchList, isVoid)) co_await GenerateTeamMatchesForTeam(team);
}

}  // namespace SportsUtils
