/*
 * Keeps the tallies that a SportTeam carries: its match records, its members' season statistics,
 * and the year's practices and matches. Each function works straight on the team it is given and
 * holds nothing of its own. After a match UpdateRecords takes the result and CountMatch the
 * number, and the resets start a new season or year.
 */
#include "careers/sports/teams/TeamRecords.h"

namespace SportsUtils {
namespace {

// The coach's count goes first, in the same order as GetPracticeCount reads it. With neither a
// coach nor playerData the count is dropped, and the getter gives 0.
void SetPracticeCount(SportTeam& team, int count) {
    if (team.playerIsCoach) team.coachSportTeamData.numPracticesThisYear = count;
    else if (team.playerData) team.playerData->numPracticesThisYear = count;
}

}  // namespace

const MatchRecord& GetAllTimeMatchRecord(SportTeam& team) {
    // Made on the first request, so the tier must be set by then. A later change of tier doesn't
    // touch it.
    if (!team.allTimeMatchRecord) team.allTimeMatchRecord = MatchRecord::ForTier(team.tier);
    return *team.allTimeMatchRecord;
}

void UpdateRecords(SportTeam& team, SportMatchResult result, bool isOfSeason) {
    if (isOfSeason) team.seasonMatchRecord = team.seasonMatchRecord + MatchRecord::Of(result);
    // Going through the getter puts even the first result on top of the generated past.
    team.allTimeMatchRecord = GetAllTimeMatchRecord(team) + MatchRecord::Of(result);
}

void ResetSeasonMatchRecords(SportTeam& team) {
    team.seasonMatchRecord = {};
    for (const auto& [id, athlete] : team.allTeamMembersMap)
        for (auto& [sport, stats] : athlete->sportsData.statsDataMap) stats.ResetSeasonStatsMap();
    // The player is reached through a null entity, apart from the athletes above.
    if (team.playerData) GetEntitySportStatsData(team.sportType, nullptr).ResetSeasonStatsMap();
}

void HandleMemberStatChange(SportTeam& team, Guid memberId, SportStatType stat, double change) {
    GetEntitySportStatsData(team.sportType, team.GetMemberEntity(memberId)).Add(stat, change);
}

int GetPracticeCount(const SportTeam& team) {
    if (team.playerIsCoach) return team.coachSportTeamData.numPracticesThisYear;
    return team.playerData ? team.playerData->numPracticesThisYear : 0;
}

void IncrementPracticeCount(SportTeam& team) { SetPracticeCount(team, GetPracticeCount(team) + 1); }
void ResetPracticeCount(SportTeam& team) { SetPracticeCount(team, 0); }

void CountMatch(SportTeam& team, bool wasSkipped) {
    team.totalMatchesCompletedThisYear++;
    team.skippedMatchesThisYear += wasSkipped;
}

int MatchesPlayedSoFarThisYear(const SportTeam& team) {
    // With 10 matches counted and 3 of them skipped, 7 were played.
    return team.totalMatchesCompletedThisYear - team.skippedMatchesThisYear;
}

int TotalMatchesThisYear(const SportTeam& team) {
    return team.totalMatchesCompletedThisYear + int(team.upcomingMatchList.size());
}

void ResetMatchCounts(SportTeam& team) { team.skippedMatchesThisYear = team.totalMatchesCompletedThisYear = 0; }

}  // namespace SportsUtils
