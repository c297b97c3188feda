// The big matches of a professional's career, year by year. A cycle is two years in a league and four between nations:
// the last match of its last year decides who is in, the next year opens with the tournament, and doesn't end before
// it. Only the two that ask save; the others are steps of a year, a match or a signing, which do.
#pragma once
#include "careers/sports/matches/SportTeamMatchData.h"
#include "util/Task.h"

struct BigMatchData;
using BigMatchPtr = std::shared_ptr<BigMatchData>;

namespace SportsUtils {

// The years (Cycles.cpp)

// A professional team starts with an empty table, and its sport's national cycle begins anew.
void InitBigMatchTrackers(const SportTeam& joinedTeam);
// Sport's first step of a year: a coach's stars, the tournaments that start, the cycles that end.
void HandleBigMatchTrackersAdvance();
// `force` also resets those that have years left.
void HandleBigMatchTrackersReset(bool force = false);
// After the last match of a cycle, or in one that ran out while the player was in another league.
bool IsBetweenCycles(BigMatchType type, const SportTeam& team);
struct LostTournament {
    std::string name;
    int yearsGone = 0, yearsPerCycle = 0;  // Of the way there. Without any, it is a place that was won.
};
// What leaving the club costs of the next tournaments: a place, and an athlete's way to the one between nations. Who
// withdraws from the league's own needs no word of it.
std::vector<LostTournament> FindLostTournaments(const SportTeam& club, bool isWithdrawing = false);
// "Crown Title Finals: your place is lost", "Globe Cup: 3 of 4 years lost"
std::string LostTournamentLines(const SportTeam& club, bool isWithdrawing = false);

// Getting in (Entrance.cpp)

// For a match that is booked, and whose statistics are complete.
void HandleBigMatchesAfterMatch(SportTeamMatchData& match);
// When the season is over. It tells the player, and stores what they have qualified for.
void PlayerBigMatchEntranceCheck(SportType sport);
// Null for somebody who is out, or has a tiebreaker to play first, which it schedules.
BigMatchPtr GenerateBigMatchIfMeetsRequirements(BigMatchType type);
bool HasTiebreakerPending(const SportTeam& team);
// Take part, or stay at home?
Task<> AskToJoinNationalTeam(BigMatchPtr bigMatch);

// Playing, and getting out (BigMatchFlow.cpp)

// Qualified for, running, or ended this year. Null for none.
BigMatchPtr FindBigMatch(BigMatchType type);
// True when the year has to wait for a tournament or for the answer to a call. The player is then told why.
bool CheckBigMatches();
// Once, when the final has its winner: the news, fame and achievements.
void HandleBigMatchComplete(const BigMatchData& bigMatch);
// A club's costs the player their place in it. True when they have withdrawn.
Task<bool> AskToWithdraw(BigMatchPtr bigMatch);

}  // namespace SportsUtils
