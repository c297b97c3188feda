// A professional coach gives one athlete for another of the same position, from any team of the league.
#pragma once
#include "careers/sports/teams/MemberRows.h"
#include "util/Task.h"

namespace SportsUtils {

// Who could come for that athlete: as many as the team's recruiting can scout, found by chance, the strongest first.
std::vector<SportTeamMemberListData> GeneratePossibleTrades(const SportTeam& tradingFromTeam, Guid athleteId);
// It lasts for the year.
bool AthleteHasRejectedTradeOffer(Guid athleteId);
// The highest salary that the newcomer can be offered.
double GetBudgetAvailableForTrade(const Athlete& getRidOf, const SportTeam& team);
// Each takes the other's place, as a starter or on the bench.
void ExchangeAthletes(SportTeam& team, Guid athleteId, SportTeam& otherTeam, Guid otherAthleteId);

// Until a trade is made or the list is closed.
Task<> HandleAthleteTrade(TeamPtr team, Guid athleteId);

}  // namespace SportsUtils
