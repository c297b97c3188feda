// What a team asks of the player, as an athlete and as a coach.
#pragma once
#include <string>

struct SportTeam;

namespace SportsUtils {

void UpdateTryoutsReq(SportTeam& team);
// In percent. A skill far above what is asked makes up for another. It differs a little each time.
double CalcTryoutSuccessRate(const SportTeam& team);
// The same without chance, to show before the tryout.
double CalcExpectedTryoutRate(const SportTeam& team);
// A line a skill.
std::string GetSkillReqString(const SportTeam& team, bool showPlayerLevel);

void GenerateCoachLevelReq(SportTeam& team);
bool MeetsTeamCoachLevelReq(const SportTeam& team);
std::string GetCoachLevelReqString(const SportTeam& team, bool showPlayerLevel);

}  // namespace SportsUtils
