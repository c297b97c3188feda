// Who is on course for a big match in this cycle: a league's teams by their wins, or the player by their statistics.
#pragma once
#include "careers/sports/SportTypes.h"
#include "util/Fields.h"
#include "util/Guid.h"

#include <string>
#include <vector>

// The part of the table that a team stands in.
enum class Position { TopThird, MiddleThird, BottomThird, None };

struct RankingData {
    bool IsTied() const { return !tiedTeams.empty(); }

    int rank;  // From 1, without gaps after a tie. SPORT_RANK_NR for a team without a win.
    std::vector<Guid> tiedTeams = {};
};

struct TempTeamWinCountObj {
    int wins;
    Guid guid;
};

struct BigMatchQualificationTracker {
    virtual ~BigMatchQualificationTracker() = default;
    // For the next cycle.
    virtual void ClearData() = 0;

    FIELDS()
};

// The best three are in. Teams that tie for the fourth place play for it.
struct LeagueBigMatchQualificationTracker : BigMatchQualificationTracker {
    void ClearData() override;
    void AddWin(Guid teamId) { winTracker[teamId]++; }

    // Equals stand in the order of their first wins.
    std::vector<TempTeamWinCountObj> GetTopTeams(int teamsToGet) const;
    // Equals stand in any order. Empty when too few have won anything.
    std::vector<Guid> TopRankedNonPlayerTeams(int teamsToGet, Guid playerTeamId) const;
    // 0 while fewer than four have won anything.
    int GetWinsOfFourth() const;
    // The third best of the others: who comes fourth alone stays out. 0 while fewer than three of them have won
    // anything.
    int GetWinsToBeat(Guid teamId) const;
    bool PlayerIsBetterThanFourth(Guid playerTeamId) const;
    bool PlayerIsTiedForFourth(Guid playerTeamId) const;
    RankingData GetTeamRank(Guid teamId) const;
    // "3", or "NR".
    std::string GetTeamRankString(Guid teamId) const;
    // A team without a win is last. None while nobody has won anything.
    Position GetPositionInLeague(Guid teamId) const;

    OrderedMap<Guid, int> winTracker;
    bool hadTiebreaker = false;  // A cycle has one, and its result is final.
    DERIVED_FIELDS(BigMatchQualificationTracker, winTracker, hadTiebreaker)
};

// Meeting three of five targets earns the call to the national team.
struct NationalBigMatchQualificationTracker : BigMatchQualificationTracker {
    // Draws new targets.
    void ClearData() override;
    void AddMatch(const SportStatMap& playerMatchStats);

    // In the order of the targets.
    SportStatMap GetCurrentStatProgressOfRequirements() const;
    bool MeetsRequirement(SportStatType stat) const;
    bool CheckPlayerMeetsEnoughRequirements() const;

    BigMatchType bigMatchType = BigMatchType::WORLD_CUP;
    int matchesPlayed = 0;
    SportStatMap statValues, requirementValues;
    DERIVED_FIELDS(BigMatchQualificationTracker, bigMatchType, matchesPlayed, statValues, requirementValues)
};
