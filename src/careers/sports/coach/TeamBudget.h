// The money of a professional team that the player coaches, all of it by the year.
#pragma once

struct Athlete;
struct SportTeam;
struct SportTeamBudgetAllocation;

namespace SportsUtils {

// For the athletes who have none yet.
void GenerateMissingSalaries(SportTeam& team);
// With what waits for a successor.
double CalcAllPlayersSalaryTotal(const SportTeam& team);
// Draws the salaries, and a budget that covers them and one more.
void SetBaseBudget(SportTeam& team);
// No change of the squad frees money: who fills a gap gets what was paid there. Where nobody left, it is the league's
// lowest salary, out of the budget.
void LeaveSalaryToSuccessor(SportTeam& team, const Athlete& leaver);
void PayNewcomer(SportTeam& team, Athlete& newcomer);

double CalcTotalSponsorFunding(const SportTeam& team);
double CalcTotalBudget(const SportTeam& team);
int GetTotalSponsorSlots(const SportTeam& team);

// What is left after salaries and sponsor slots, and what is left of that.
double GetAllocatableBudget(const SportTeam& team);
double GetUnallocatedBudget(const SportTeam& team);
// The allocatable budget in whole dollars, and never less than nothing.
double GetBudgetToSplit(const SportTeam& team);
// For when the budget has shrunk.
void FitAllocationToBudget(SportTeam& team);
// Whether the salaries exceed the budget.
bool IsUnderfunded(const SportTeam& team);
// The players of a team that is underfunded now are underpaid until it no longer is.
void SetSportTeamBudgetAllocation(SportTeam& team, const SportTeamBudgetAllocation& toSet);

// The condition that its members get back after a match. It is drawn.
int CalcHealAmount(const SportTeam& team);
bool HasPracticeHeal(const SportTeam& team);

}  // namespace SportsUtils
