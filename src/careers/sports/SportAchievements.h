// What an athlete's deeds count towards. Each knows the key of either team sport.
#pragma once
#include "careers/sports/SportTypes.h"

struct Contract;
struct SportTeam;

namespace SportsUtils {

void HandlePlayerAmateurScoreAchievements(SportType sport, int pointsEarned, int pointsEarnedInMatch);
void HandlePlayerPassAchievements(SportType sport, int passes = 1);
void HandlePlayerStealAchievements(SportType sport, int steals = 1);
// These three also know the professionals' keys.
void HandleMatchWinAchievements(const SportTeam& team);
void HandleStarterAchievement(const SportTeam& team);
void HandleCaptainAchievement(const SportTeam& team);
void HandleProMatchAchievements(SportType sport, const SportStatMap& matchStats);
// The famous players whom a coach has.
void HandleStarsAchievement(const SportTeam& team);
// An athlete has signed with a professional team, for the first time or again.
void HandleSigningAchievement(const Contract& contract);

}  // namespace SportsUtils
