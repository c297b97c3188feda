// What the years do to the big matches.
#include "careers/sports/PlayerSportsData.h"
#include "careers/sports/leagues/SportLeague.h"
#include "careers/sports/tables/BigMatchTable.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/TeamRecords.h"
#include "careers/sports/tournaments/BigMatchData.h"
#include "careers/sports/tournaments/BigMatchFlow.h"
#include "careers/sports/tournaments/Qualification.h"
#include "core/WorldData.h"
#include "core/actions/Telling.h"
#include "core/texts/Figures.h"
#include "progression/ProgressionUtils.h"

using namespace Telling;
using namespace ZtUtils;

namespace SportsUtils {
namespace {

// Tiers count from 0 and stars from 1: the top third has tier 2 and is shown as 3 stars.
const std::map<Position, int> TIER_OF_PLACE = {
    {Position::TopThird, 2}, {Position::MiddleThird, 1}, {Position::BottomThird, 0}};

void InitBigMatchQualificationTracker(BigMatchType type) {
    WorldData& world = Life().GetWorldData();
    world.bigMatchQualificationTrackers.erase(type);
    // The result is dropped: the call is made for the fresh tracker that it puts in place of the
    // erased one.
    world.GetBigMatchQualificationTracker(type);
}

// A coached team is worth as many stars as its place in the table.
void AdjustStars(SportTeam& team) {
    const Position place = Life()
                               .GetWorldData()
                               .GetLeagueBigMatchQualificationTracker(GetLeagueBigMatchType(team))
                               .GetPositionInLeague(team.id);
    // A place that isn't in the map keeps the present tier. A team of tier 1 in the top third gets
    // tier 2, and the message speaks of going from 2 stars to 3.
    const int before = std::exchange(team.tier, GetValue(TIER_OF_PLACE, place, team.tier));
    if (team.tier == before) return;
    Modals().CreateGenericConfirmModal(
        "Star Adjustment",
        fmt::format("Your sport team has gone from being a {}-star team to being a {}-star team!", BoldText(before + 1),
                    BoldText(team.tier + 1)),
        team.GetProTeamIcon(), {}, Turn::NORMAL, GetConditionColor(team.tier > before));
}

void ActivateBigMatches() {
    for (const BigMatchPtr& bigMatch : GetValues(Life().GetWorldData().ongoingBigMatches)) bigMatch->ActivateBigMatch();
}

void ResetSeasonalRankings() {
    const TeamPtr own = GetPlayerProTeam();
    WorldData& world = Life().GetWorldData();
    // Taken without a test for null, so the player has to be in a team whose league the world
    // knows.
    const SportLeague& league = *world.FindLeague(own->sportLeagueType);
    for (const TeamPtr& team : league.GetAllTeams()) ResetSeasonMatchRecords(*team);

    // The number is that of the new season, because the caller raises the counter before it calls
    // this.
    const std::string news =
        fmt::format("Season {} has begun for the {}",
                    BoldText(world.GetBigMatchNumberCounter(league.GetBigMatchType())), Bold(league.name));
    EventsManager::AddEvent(news);
    Modals().CreateGenericConfirmModal("New Season", news + ".\n\n<i>Season rankings have been reset</i>", league.icon,
                                       {}, Turn::NORMAL, GetStaticData(league.sportType).sportColor);
}

}  // namespace

// The two cycles are treated differently. With 3 national years and 1 league year gone, joining
// sets the national count to 0 and leaves the league's at 1, since try_emplace doesn't touch an
// existing entry. The progress of both is dropped all the same, as are the season records of every
// team in the new league.
void InitBigMatchTrackers(const SportTeam& joinedTeam) {
    if (!joinedTeam.IsPro()) return;
    auto& years = Life().GetWorldData().bigMatchTrackers;
    const BigMatchType national = GetT2NationalBigMatchType(GetTier2Type(joinedTeam.sportType)),
                       ofLeague = GetLeagueBigMatchType(joinedTeam);
    years[national] = 0;
    years.try_emplace(ofLeague, 0);
    InitBigMatchQualificationTracker(national);
    InitBigMatchQualificationTracker(ofLeague);
    if (const SportLeague* league = Life().GetWorldData().FindLeague(joinedTeam.sportLeagueType))
        for (const TeamPtr& team : league->GetAllTeams()) ResetSeasonMatchRecords(*team);
}

// The order matters: stars are read from the old table, finished tournaments make way, the years
// are counted, the remaining tournaments start, and only then are completed cycles cleared.
void HandleBigMatchTrackersAdvance() {
    const TeamPtr team = GetPlayerProTeam();
    if (!team || !ProgressionUtils::IsT2Sports(Life().currentTier2)) return;
    // Has to come before the reset at the end, which clears the table that the stars are taken
    // from.
    if (team->playerIsCoach) AdjustStars(*team);

    WorldData& world = Life().GetWorldData();
    // Goes through GetValues and not the map itself, as erasing the current entry of a map would
    // break a loop over it.
    for (const BigMatchPtr& bigMatch : GetValues(world.ongoingBigMatches))
        if (bigMatch->MatchFinished()) world.ongoingBigMatches.erase(bigMatch->bigMatchType);
    // Counts for every tracked type, also those of leagues the player has left. The reset below
    // covers only the relevant ones, so the others can run past the length of their cycle.
    for (const BigMatchType type : GetKeys(world.bigMatchTrackers)) world.bigMatchTrackers[type]++;
    ActivateBigMatches();
    HandleBigMatchTrackersReset();
}

void HandleBigMatchTrackersReset(bool force) {
    WorldData& world = Life().GetWorldData();
    for (const auto& [type, years] : GetRelevantProBigMatchTypes()) {
        // In a cycle of two years the first advance gives 1 and is skipped; the second gives 2 and
        // resets.
        if (!force && years < GetStaticData(type).yearsPerCycle) continue;
        world.bigMatchTrackers[type] = 0;
        world.GetBigMatchQualificationTracker(type).ClearData();
        // Before the rankings, whose news names the season by this counter.
        world.IncrementBigMatchNumberCounter(type);
        if (IsBigMatchTypeLeagueType(type)) ResetSeasonalRankings();
    }
}

bool IsBetweenCycles(BigMatchType type, const SportTeam& team) {
    // In a cycle of 4 with 3 years gone, 1 is left: the answer is false while a match is still to
    // come and true once the list is empty. With 4 or more gone it is true whatever the list
    // holds.
    const int left = GetStaticData(type).yearsPerCycle - GetValue(Life().GetWorldData().bigMatchTrackers, type);
    return left < 1 || (left == 1 && team.upcomingMatchList.empty());
}

std::vector<LostTournament> FindLostTournaments(const SportTeam& club, bool isWithdrawing) {
    std::vector<LostTournament> lost;
    // Both tests and records: it adds the place to the list when there is one to lose. A
    // tournament that was declined or is finished costs nothing.
    const auto losesPlace = [&](BigMatchType type) {
        const BigMatchPtr bigMatch = FindBigMatch(type);
        if (!bigMatch || bigMatch->playerOptedOut || bigMatch->MatchFinished()) return false;
        lost.push_back({GetStaticData(type).eventName});
        return true;
    };
    // The answer isn't needed here, because a league counts only with a place and never with years
    // on the way.
    if (!isWithdrawing) losesPlace(GetLeagueBigMatchType(club));
    const BigMatchType ofNations = GetT2NationalBigMatchType(Life().currentTier2);
    // A place that is lost ends the search, so the same tournament isn't listed a second time with
    // its years.
    if (ofNations == BigMatchType::NONE || losesPlace(ofNations)) return lost;
    const int years = GetValue(Life().GetWorldData().bigMatchTrackers, ofNations);
    // Zero years must not get in, since an entry without years is read as a lost place. Between
    // cycles there is no progress left to lose.
    if (years > 0 && !IsBetweenCycles(ofNations, club))
        lost.push_back({GetStaticData(ofNations).eventName, years, GetStaticData(ofNations).yearsPerCycle});
    return lost;
}

std::string LostTournamentLines(const SportTeam& club, bool isWithdrawing) {
    std::vector<std::string> lines;
    // yearsGone alone chooses the wording: 0 stands for a lost place, and 3 in a cycle of 4
    // becomes "3 of 4 years lost".
    for (const auto& [name, yearsGone, yearsPerCycle] : FindLostTournaments(club, isWithdrawing))
        lines.push_back(StatChangeFormat(
            name, StringRed(yearsGone == 0 ? "your place is lost"
                                           : fmt::format("{} of {} years lost", yearsGone, yearsPerCycle))));
    return CombineStringListToString(lines, "\n");
}

}  // namespace SportsUtils
