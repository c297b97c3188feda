// What sport writes into the rest of a life: the obituary, posts, and the list of what a professional needs.
#pragma once
#include "careers/sports/SportTypes.h"

#include <string>

struct SocialMediaPost;
struct SportTeam;
struct SportTeamMatchData;
struct T2PrereqCheckData;

namespace SportsUtils {

// While the player is still with the team. Both are empty for an amateur one.
std::string GetSportObitString(const SportTeam& team);
std::string GetSportTeamCoachObtString(const SportTeam& team);
// A paragraph for each professional team that the player is with, each after an empty line.
std::string GenerateEndOfLifeSportObitString();

T2PrereqCheckData GetMissingSportT2Prereq(SportType sport);
SocialMediaPost GenerateMatchResultSocialMediaPost(const SportTeamMatchData& match);

}  // namespace SportsUtils
