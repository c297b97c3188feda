// Sport as a special career: the way in and the way out that an athlete and a coach share, and their pay.
#pragma once
#include "careers/sports/teams/SportTeam.h"
#include "progression/Tier2Type.h"
#include "util/Task.h"

#include <functional>

struct CareerRow;
struct GameData;
struct T2PrereqCheckData;

namespace SportsUtils {

// Has the league list as its way in, and the panel. Its owner adds the way out.
CareerRow MakeSportsCareerRow(Tier2Type career);
// A coach's is that of their last professional team, or NONE. Nothing for a career outside sport.
std::optional<SportType> GetSportTypeForT2(Tier2Type career);
// Also of a coach, and also between two teams.
bool IsProAthlete();

// False, and the player is shown what is missing, when something is.
bool MeetsOrShowsPrereqs(const T2PrereqCheckData& missing);
// Asks whether to move to the team's country. True for somebody who lives there.
Task<bool> ConfirmRelocation(Tier2Type career, TeamPtr team);
// Leaves the career before and the job, moves to the team's country, runs `join`, saves and opens the panel. False, and
// nothing has changed, when the player would rather keep the career that they have.
Task<bool> EnterSportsCareer(Tier2Type career, TeamPtr team, std::function<void()> join);
// What follows the question whether to leave a team.
std::string GetContractWarning(const SportTeam& team);
// What the contract with that team pays a year.
double SalaryWith(const SportTeam& team);
// What this year's season earns who leaves now: its pay after the last match, and nothing before.
double CalcSeasonPay(const SportTeam& team);
std::string SeasonPayLine(const SportTeam& team);
// For the next contract of somebody who has left a team with that. Else nothing.
std::string EarlierPayNote();
// What breaking the contract costs today.
double CalcPenalty(const SportTeam& team);
// The lines that say what leaving costs and brings, and the same with what the player has.
std::string LeavingLines(const SportTeam& team, bool isWithdrawing = false);
std::string PenaltyLines(const SportTeam& team, bool isWithdrawing = false);
// Whether a contract would end a regular job. A special career asks about itself.
bool HasJobToGiveUp();
// The amateur teams that a contract with this club would end, and the job unless another question names it. Else
// nothing.
std::string GivenUpNote(const SportTeam& club, bool withJob = true);
// Pays it, and the team won't sign the player again this year. `isTold` is whether the way out is told, too. Nothing
// happens to who has left that team already.
void LeaveProTeam(const TeamPtr& team, bool isTold = true);
// `team` is null between two teams. The question whether to leave it comes next, and says what that costs.
Task<bool> ConfirmRetiring(TeamPtr team);
// The end of "Retire", once the team is left. It saves.
void FinishRetiring();

// What this year still pays the athlete or the coach of a professional team. 0 for anybody else.
double GetProSalary(const GameData& life);
// Pays that, and so once a year.
void HandleProTeamAnnualPayout(const SportTeam& team);

}  // namespace SportsUtils
