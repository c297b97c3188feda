/*
 * Holds the state of one match and works out its line-ups, strengths, statistics and result.
 * Create makes a side for each team, LineUp fills the sides from the teams' rosters and has
 * UpdateTeamData measure them, and EndMatch turns score or forfeit into a result for each. The
 * sides are looked up by team id, so only the ids of these two teams may be passed in. The teams
 * themselves are fetched through GetTeam whenever they are needed, and one that is gone comes back
 * null.
 */
#include "careers/sports/matches/SportTeamMatchData.h"

#include "careers/sports/matches/MatchActions.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/tables/SportTables.h"
#include "careers/sports/teams/TeamStrength.h"
#include "core/GameData.h"
#include "core/WorldData.h"
#include "util/ZtUtils.h"

#include <fmt/format.h>

using namespace SportsUtils;
using namespace ZtUtils;
using enum SportTeamModifierType;

void SportMatchTeamData::UpdateRoster(const RosterMap& startingRoster, const BenchMap& startingBench) {
    matchRosterMap.clear();
    for (const auto& [position, id] : startingRoster)
        if (!id.IsEmpty()) matchRosterMap[position] = id;
    matchBenchMap = startingBench;
}

// The roster is keyed by position and has to be searched, while the bench is keyed by member. The
// check for an empty id keeps a vacant position from matching when the empty id is asked for.
SportPosition SportMatchTeamData::GetMemberPosition(Guid memberId) const {
    for (const auto& [position, id] : matchRosterMap)
        if (id == memberId && !id.IsEmpty()) return position;
    return GetValue(matchBenchMap, memberId, SportPosition::NONE);
}

// OFFENSIVE and DEFENSIVE are left out here, because they belong to an action or to the whole side
// and not to a member. With a measured strength of 40 and multipliers of 1.1, 1 and 1, the result
// is 44.
double SportMatchTeamData::GetMemberStrength(Guid memberId) const {
    return GetValue(rosterMemberStrengthMap, memberId) * GetOverdogUnderdogMult() * GetHighStakesMult() *
           GetUnderpaidMult();
}

// Just one of the two counts, and UNDERDOGS goes first if it is active. Otherwise OVERDOGS is
// looked up whether or not the team has it.
double SportMatchTeamData::GetOverdogUnderdogMult() const {
    return GetMultiplier(activeModifiers, activeModifiers.contains(UNDERDOGS) ? UNDERDOGS : OVERDOGS);
}

double SportMatchTeamData::GetHighStakesMult() const { return GetMultiplier(activeModifiers, HIGH_STAKES_RISERS); }
double SportMatchTeamData::GetUnderpaidMult() const { return GetMultiplier(activeModifiers, UNDERPAID); }

// A pass takes PASSING_FOCUS on top of the multiplier for its kind of action. The last three
// factors are the same ones that GetMemberStrength applies.
double SportMatchTeamData::GetSkillMult(SportMatchAction action) const {
    return GetMultiplier(activeModifiers, IsOffensiveAction(action) ? OFFENSIVE : DEFENSIVE) *
           (action == SportMatchAction::PASS ? GetMultiplier(activeModifiers, PASSING_FOCUS) : 1) *
           GetOverdogUnderdogMult() * GetHighStakesMult() * GetUnderpaidMult();
}

SportStatMap& SportMatchTeamData::GetMatchStatsForMember(Guid memberId) {
    // Without this check, the index operator would hand out an empty map instead of the sport's
    // initial statistics.
    if (!matchStatsMap.contains(memberId)) matchStatsMap[memberId] = GetInitSportStatsMapForSport(sportType);
    return matchStatsMap.at(memberId);
}

// Members whose statistics were never asked for have no entry and add nothing, so before anybody
// has one the totals are empty.
SportStatMap SportMatchTeamData::GetTeamStatMap() const {
    SportStatMap totals;
    for (const auto& [id, stats] : matchStatsMap)
        for (const auto& [stat, value] : stats) AddToStat(totals, stat, value);
    return totals;
}

// Both teams must exist, and the sport and league are taken from the first one alone.
MatchPtr SportTeamMatchData::Create(const TeamPtr& team1, const TeamPtr& team2) {
    const auto match = std::make_shared<SportTeamMatchData>();
    match->matchId = Guid::NewGuid();
    match->sportType = team1->sportType;
    match->sportLeagueType = team1->sportLeagueType;
    match->team1Id = team1->id;
    match->team2Id = team2->id;
    for (const TeamPtr& team : {team1, team2}) {
        match->teamMatchDataMap[team->id] = {team->id, team->sportType};
        // GetTeam looks here when the match has no league, so such a team couldn't be found again
        // without this entry.
        if (match->sportLeagueType == SportLeagueType::NONE) match->sportTeams[team->id] = team;
    }
    return match;
}

TeamPtr SportTeamMatchData::GetTeam(Guid id) const {
    if (sportLeagueType == SportLeagueType::NONE) return GetValue(sportTeams, id);
    return Life().GetWorldData().GetSportTeam(id, sportLeagueType);
}

// Only the first team is examined. In all other cases the answer is team 2, so it means something
// only in a match that the player's team takes part in.
Guid SportTeamMatchData::GetPlayerTeamId() const {
    const TeamPtr first = GetTeam1();
    return first && first->IsPlayerTeam() ? team1Id : team2Id;
}

bool SportTeamMatchData::IsPro() const { return !IsAmateurLeague(sportLeagueType); }

void SportTeamMatchData::LineUp() {
    const TeamPtr teams[] = {GetTeam1(), GetTeam2()};
    if (!teams[0] || !teams[1]) throw std::logic_error("A team of this match is no more.");
    // Both totals are needed before the loop, since each side's modifiers depend on how it
    // compares with the other. With 280 against 300 the first side counts as the weaker one, and
    // with 300 against 300 neither does.
    const double totals[] = {GetTeamTotalStrength(*teams[0]), GetTeamTotalStrength(*teams[1])};
    const bool hasHighStakes =
        bigMatchType != BigMatchType::NONE || qualificationMatchBigMatchType != BigMatchType::NONE;

    for (const int index : {0, 1}) {
        SportTeam& team = *teams[index];
        SportMatchTeamData& side = GetTeamMatchData(team.id);
        side.UpdateRoster(team.mainRosterMap, team.benchMap);
        // The modifiers must be set before UpdateTeamData runs, because it multiplies the side's
        // strength by them.
        side.activeModifiers = HandleSportTeamMatchModifiers(team, totals[index] < totals[1 - index], hasHighStakes);
        UpdateTeamData(team.id);
    }
}

void SportTeamMatchData::UpdateTeamData(Guid id) {
    const TeamPtr team = GetTeam(id);
    SportMatchTeamData& side = GetTeamMatchData(id);
    // This measures the match's own roster and not the team's main one, so a substitution must be
    // entered in matchRosterMap before this is called.
    const TeamStrength plain = CalcRosterStrength(*team, side.matchRosterMap);
    // A plain offense of 200 with a multiplier of 1.2 is stored as 240. Each call starts again
    // from the plain values, so repeated calls don't pile the multipliers up.
    side.strength = {plain.offense * GetMultiplier(side.activeModifiers, OFFENSIVE),
                     plain.defense * GetMultiplier(side.activeModifiers, DEFENSIVE)};

    std::vector<Guid> members = GetKeys(team->allTeamMembersMap);
    // The player is added by hand, as the team keeps them in playerData.
    if (team->playerData) members.push_back(Life().id);
    side.rosterMemberStrengthMap.clear();
    for (const Guid member : members) side.rosterMemberStrengthMap[member] = CalcMemberPositionStrength(*team, member);
}

std::string SportTeamMatchData::GetMemberDisplayStrength(Guid teamId, Guid memberId) const {
    // This is the measured strength, without the multipliers that GetMemberStrength adds.
    const double strength = GetValue(teamMatchDataMap.at(teamId).rosterMemberStrengthMap, memberId);
    return Bold(NumbersWithCommas(strength) + (IsMemberInjured(*GetTeam(teamId), memberId) ? " (Injured)" : ""));
}

void SportTeamMatchData::ChangeMemberMatchStat(Guid teamId, Guid memberId, SportStatType stat, int change) {
    AddToStat(GetTeamMatchData(teamId).GetMatchStatsForMember(memberId), stat, change);
}

// Forfeits are checked before the score, so a side that gave up loses even when it leads 3-0.
Guid SportTeamMatchData::GetWinnerId() const {
    const SportMatchTeamData &first = teamMatchDataMap.at(team1Id), &second = teamMatchDataMap.at(team2Id);
    if (first.isForfeited) return team2Id;
    if (second.isForfeited) return team1Id;
    return first.score == second.score ? Guid() : first.score > second.score ? team1Id : team2Id;
}

void SportTeamMatchData::EndMatch(std::optional<Guid> defaultWinnerTeamId) {
    using enum SportMatchResult;
    // The flag makes later calls of GetWinnerId agree with the result given here, whatever the
    // score says.
    if (defaultWinnerTeamId) GetTeamMatchData(GetOtherTeamId(*defaultWinnerTeamId)).isForfeited = true;
    const Guid winner = defaultWinnerTeamId.value_or(GetWinnerId());
    for (const Guid id : {team1Id, team2Id})
        GetTeamMatchData(id).matchResult = winner.IsEmpty() ? TIE : id == winner ? WIN : LOSS;
    isComplete = true;
}

std::string SportTeamMatchData::GetCurrentScoreDisplay() const {
    return fmt::format("{}-{}", teamMatchDataMap.at(team1Id).score, teamMatchDataMap.at(team2Id).score);
}

// A statistic gets a row only if both sides have it, in the order of the sport's statTypes. Both
// teams must still exist, since their colors are read.
std::vector<SportMatchResultStatData> SportsUtils::GenMatchResultStatDataList(SportTeamMatchData& match) {
    const SportStatMap first = match.GetTeam1Data().GetTeamStatMap(), second = match.GetTeam2Data().GetTeamStatMap();
    std::vector<SportMatchResultStatData> rows;
    for (const SportStatType stat : GetStaticData(match.sportType).statTypes)
        if (first.contains(stat) && second.contains(stat))
            rows.push_back({GetSportStatName(match.sportType, stat), match.GetTeam1()->teamColor,
                            match.GetTeam2()->teamColor, first.at(stat), second.at(stat), IsStatPercentage(stat)});
    return rows;
}
