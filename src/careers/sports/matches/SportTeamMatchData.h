// One match and its two sides, from the day it is scheduled to the final whistle.
#pragma once
#include "careers/sports/teams/SportTeam.h"

enum class Trait;

struct SportMatchTeamData {
    // Vacant positions stay out.
    void UpdateRoster(const RosterMap& startingRoster, const BenchMap& startingBench);
    // NONE for somebody who isn't in this match.
    SportPosition GetMemberPosition(Guid memberId) const;

    double GetOffense() const { return strength.offense; }
    double GetDefense() const { return strength.defense; }
    // Including what the team's modifiers add.
    double GetMemberStrength(Guid memberId) const;
    double GetOverdogUnderdogMult() const;
    double GetHighStakesMult() const;
    double GetUnderpaidMult() const;
    // What the team's way of playing does to the skill behind an action.
    double GetSkillMult(SportMatchAction action) const;

    // Made, at 0, when they are first asked for.
    SportStatMap& GetMatchStatsForMember(Guid memberId);
    // Of all its members together.
    SportStatMap GetTeamStatMap() const;

    Guid teamId;
    SportType sportType = SportType::BASKETBALL;
    TeamStrength strength = {};
    int score = 0;
    RosterMap matchRosterMap = {};
    BenchMap matchBenchMap = {};
    OrderedMap<Guid, double> rosterMemberStrengthMap = {};
    SportMatchResult matchResult = SportMatchResult::TIE;  // Means nothing before the end.
    bool hasAdvantage = false, isForfeited = false;
    int roundSwapCount = 0;
    OrderedMap<Guid, SportStatMap> matchStatsMap = {};
    SportTeamModifierMap activeModifiers = {};
    FIELDS(teamId, sportType, strength, score, matchRosterMap, matchBenchMap, rosterMemberStrengthMap, matchResult,
           hasAdvantage, isForfeited, roundSwapCount, matchStatsMap, activeModifiers)
};

// One statistic of a match, side against side.
struct SportMatchResultStatData {
    std::string statName;
    Color team1Color, team2Color;
    double team1Value = 0, team2Value = 0;
    bool isPercent = false;
};

struct SportTeamMatchData {
    // In the league of the first. National teams have none, so their match holds them itself.
    static std::shared_ptr<SportTeamMatchData> Create(const TeamPtr& team1, const TeamPtr& team2);

    // Null for a team that is no more.
    TeamPtr GetTeam(Guid id) const;
    TeamPtr GetTeam1() const { return GetTeam(team1Id); }
    TeamPtr GetTeam2() const { return GetTeam(team2Id); }
    Guid GetOtherTeamId(Guid id) const { return id == team1Id ? team2Id : team1Id; }
    TeamPtr GetOtherTeam(Guid id) const { return GetTeam(GetOtherTeamId(id)); }
    Guid GetPlayerTeamId() const;
    TeamPtr GetPlayerTeam() const { return GetTeam(GetPlayerTeamId()); }
    TeamPtr GetNpcTeam() const { return GetOtherTeam(GetPlayerTeamId()); }
    bool IsPro() const;

    SportMatchTeamData& GetTeamMatchData(Guid teamId) { return teamMatchDataMap.at(teamId); }
    SportMatchTeamData& GetTeam1Data() { return GetTeamMatchData(team1Id); }
    SportMatchTeamData& GetTeam2Data() { return GetTeamMatchData(team2Id); }

    // The start: both line-ups, the modifiers that act, and the strengths.
    void LineUp();
    // Measures a side anew, after a substitution.
    void UpdateTeamData(Guid id);
    // "<b>42 (Injured)</b>"
    std::string GetMemberDisplayStrength(Guid teamId, Guid memberId) const;
    void ChangeMemberMatchStat(Guid teamId, Guid memberId, SportStatType stat, int change);
    void AddTraitExp(Trait trait, int gain) { matchTraitExpGain[trait] += gain; }

    // The empty id for a tie.
    Guid GetWinnerId() const;
    TeamPtr GetWinningTeam() const { return GetTeam(GetWinnerId()); }
    // Gives each side its result. A default winner wins whatever the score, because the other side gave up.
    void EndMatch(std::optional<Guid> defaultWinnerTeamId = {});
    // "3-1", team 1 first.
    std::string GetCurrentScoreDisplay() const;

    Guid matchId;
    SportType sportType = SportType::BASKETBALL;
    SportLeagueType sportLeagueType = SportLeagueType::NONE;
    BigMatchType bigMatchType = BigMatchType::NONE;                    // The tournament that it is a game of,
    BigMatchType qualificationMatchBigMatchType = BigMatchType::NONE;  // or the one that it is a tiebreaker for.
    Guid team1Id, team2Id;
    OrderedMap<Guid, SportMatchTeamData> teamMatchDataMap;
    TeamsById sportTeams;  // Only national ones.
    Guid initialPossessionWinnerId;
    int roundNum = 1;
    double roundTimePlayed = 0;                // In minutes, so that no skip and no restart plays them again.
    OrderedMap<Trait, int> matchTraitExpGain;  // The player's, until it is granted.
    bool isComplete = false;
    bool isBooked = false;  // Its result is in the records, and must not get there again.
    FIELDS(matchId, sportType, sportLeagueType, bigMatchType, qualificationMatchBigMatchType, team1Id, team2Id,
           teamMatchDataMap, sportTeams, initialPossessionWinnerId, roundNum, roundTimePlayed, matchTraitExpGain,
           isComplete, isBooked)
};

using MatchPtr = std::shared_ptr<SportTeamMatchData>;

namespace SportsUtils {

std::vector<SportMatchResultStatData> GenMatchResultStatDataList(SportTeamMatchData& match);

}  // namespace SportsUtils
