/*
 * Keeps the standings that decide who enters a big match. The league tracker counts wins by team
 * and sorts a copy of them whenever a rank or a place is asked for, so winTracker itself stays in
 * the order of first wins. The national tracker draws targets in ClearData, adds up the player's
 * statistics match by match and counts the targets reached. Its bigMatchType has to be set before
 * ClearData, which chooses the targets by it.
 */
#include "careers/sports/tournaments/Qualification.h"

#include "careers/sports/SportConstants.h"
#include "careers/sports/stats/SportStats.h"
#include "util/ZtUtils.h"

#include <set>

using namespace SportsUtils;
using namespace ZtUtils;

namespace {

constexpr int PLACES = 4, TARGETS = 5;

using enum SportStatType;
using Targets = std::vector<std::pair<SportStatType, IntRange>>;
// Each range gives the bounds of a random target; equal bounds, as in {5, 5}, fix it.
const Targets BASKETBALL_TARGETS = {
    {THREE_POINTERS_MADE, {20, 35}}, {SHOTS_MADE, {25, 45}}, {SHOTS, {40, 60}}, {WINS, {5, 5}}, {STEALS, {35, 35}}};
const Targets SOCCER_TARGETS = {{SHOTS, {15, 25}},  {POINTS, {5, 10}}, {ASSISTS, {5, 10}}, {TOUCHES, {25, 45}},
                                {BLOCKS, {10, 30}}, {WINS, {5, 5}},    {STEALS, {35, 35}}};

using Table = std::vector<TempTeamWinCountObj>;

Table TableOf(const OrderedMap<Guid, int>& wins) {
    Table table;
    for (const auto& [id, count] : wins) table.push_back({count, id});
    return table;
}

// The sort is stable, so equals keep the order they came in. Callers choose how ties fall by what
// they pass.
Table ByWins(Table table) {
    std::ranges::stable_sort(table, std::greater(), &TempTeamWinCountObj::wins);
    return table;
}

}  // namespace

void LeagueBigMatchQualificationTracker::ClearData() {
    winTracker.clear();
    hadTiebreaker = false;
}

Table LeagueBigMatchQualificationTracker::GetTopTeams(int teamsToGet) const {
    return GetElements(ByWins(TableOf(winTracker)), teamsToGet);
}

std::vector<Guid> LeagueBigMatchQualificationTracker::TopRankedNonPlayerTeams(int teamsToGet, Guid playerTeamId) const {
    std::vector<Guid> others;
    // Shuffled first, so that the stable sort leaves equals in random order.
    for (const auto& entry : ByWins(ShuffleListAndGetAsNew(TableOf(winTracker))))
        if (entry.guid != playerTeamId) others.push_back(entry.guid);
    // All or nothing: with 14 others and 15 wanted, the list is empty.
    return GetElements(others, std::ssize(others) < teamsToGet ? 0 : teamsToGet);
}

int LeagueBigMatchQualificationTracker::GetWinsOfFourth() const {
    return winTracker.size() < PLACES ? 0 : GetTopTeams(PLACES).back().wins;
}

int LeagueBigMatchQualificationTracker::GetWinsToBeat(Guid teamId) const {
    // Four are fetched so that three remain if the team is among them. From 9, 7, 6 and 5, the
    // team on 7 has to beat 5, while a team outside the four has to beat 6.
    Table others = GetTopTeams(PLACES);
    std::erase_if(others, [&](const TempTeamWinCountObj& entry) { return entry.guid == teamId; });
    return std::ssize(others) < PLACES - 1 ? 0 : others.at(PLACES - 2).wins;
}

bool LeagueBigMatchQualificationTracker::PlayerIsBetterThanFourth(Guid playerTeamId) const {
    return winTracker.size() >= PLACES && GetValue(winTracker, playerTeamId) > GetWinsOfFourth();
}

bool LeagueBigMatchQualificationTracker::PlayerIsTiedForFourth(Guid playerTeamId) const {
    // With exactly four teams in the table nobody is tied for fourth, even at 9, 7, 5 and 5: a
    // fifth has to be there.
    return winTracker.size() > PLACES && GetValue(winTracker, playerTeamId) == GetWinsOfFourth() &&
           GetTeamRank(playerTeamId).IsTied();
}

RankingData LeagueBigMatchQualificationTracker::GetTeamRank(Guid teamId) const {
    const int own = GetValue(winTracker, teamId);
    if (own == 0) return {SPORT_RANK_NR};
    // Holds different win counts, not teams, so ranks have no gaps: with 9, 9 and 7, the team on 7
    // is second.
    std::set<int> better;
    std::vector<Guid> tied;
    for (const auto& [id, wins] : winTracker) {
        if (wins > own) better.insert(wins);
        if (wins == own && id != teamId) tied.push_back(id);
    }
    return {int(better.size()) + 1, tied};
}

std::string LeagueBigMatchQualificationTracker::GetTeamRankString(Guid teamId) const {
    const int rank = GetTeamRank(teamId).rank;
    return rank == SPORT_RANK_NR ? "NR" : std::to_string(rank);
}

Position LeagueBigMatchQualificationTracker::GetPositionInLeague(Guid teamId) const {
    if (winTracker.empty()) return Position::None;
    if (!winTracker.contains(teamId)) return Position::BottomThird;
    const Table table = ByWins(TableOf(winTracker));
    const auto index = std::ranges::find(table, teamId, &TempTeamWinCountObj::guid) - table.begin();
    // Rounded down, with the rest going to the bottom: 10 teams split into 3, 3 and 4, and with
    // only 2 teams both are in the bottom third.
    const auto third = std::ssize(table) / 3;
    return index < third ? Position::TopThird : index < 2 * third ? Position::MiddleThird : Position::BottomThird;
}

void NationalBigMatchQualificationTracker::ClearData() {
    matchesPlayed = 0;
    statValues.clear();
    requirementValues.clear();
    const Targets& candidates = bigMatchType == BigMatchType::OLYMPICS_BASKETBALL ? BASKETBALL_TARGETS : SOCCER_TARGETS;
    // Basketball has just five candidates, so only their values vary; soccer draws five out of
    // seven.
    for (const auto& [stat, range] : GetElements(ShuffleListAndGetAsNew(candidates), TARGETS))
        requirementValues[stat] = RandomRangeInclusive(range);
}

void NationalBigMatchQualificationTracker::AddMatch(const SportStatMap& playerMatchStats) {
    matchesPlayed++;
    for (const auto& [stat, value] : playerMatchStats) AddToStat(statValues, stat, value);
}

SportStatMap NationalBigMatchQualificationTracker::GetCurrentStatProgressOfRequirements() const {
    SportStatMap progress;
    // Goes through the targets, so a statistic without any progress still shows up, as 0.
    for (const auto& [stat, target] : requirementValues) progress[stat] = GetValue(statValues, stat);
    return progress;
}

bool NationalBigMatchQualificationTracker::MeetsRequirement(SportStatType stat) const {
    // A statistic that wasn't drawn as a target can't be met, however high it is.
    return requirementValues.contains(stat) && GetValue(statValues, stat) >= requirementValues.at(stat);
}

bool NationalBigMatchQualificationTracker::CheckPlayerMeetsEnoughRequirements() const {
    const auto met =
        std::ranges::count_if(requirementValues, [&](const auto& target) { return MeetsRequirement(target.first); });
    return met >= Constants::BigMatch::NUMBER_REQS_TO_QUAL_NATIONAL_BIGMATCH;
}
