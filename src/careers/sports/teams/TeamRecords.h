// What is counted of a team: its results, its members' statistics, and the year's practices and matches.
#pragma once
#include "careers/sports/teams/SportTeam.h"

namespace SportsUtils {

// It begins with a past that fits the team's tier.
const MatchRecord& GetAllTimeMatchRecord(SportTeam& team);
void UpdateRecords(SportTeam& team, SportMatchResult result, bool isOfSeason = true);
// Also the season's statistics of its members.
void ResetSeasonMatchRecords(SportTeam& team);
// Those of anybody who is no athlete of the team go to the player.
void HandleMemberStatChange(SportTeam& team, Guid memberId, SportStatType stat, double change);

// The player's practices with the team this year, as its athlete or as its coach.
int GetPracticeCount(const SportTeam& team);
void IncrementPracticeCount(SportTeam& team);
void ResetPracticeCount(SportTeam& team);

// Once for each match, whether it was played or skipped.
void CountMatch(SportTeam& team, bool wasSkipped);
int MatchesPlayedSoFarThisYear(const SportTeam& team);
// Including those that are still to come.
int TotalMatchesThisYear(const SportTeam& team);
void ResetMatchCounts(SportTeam& team);

}  // namespace SportsUtils
