// The money of a professional team that the player coaches, all of it by the year.
#pragma once

struct SportTeam;
struct SportTeamBudgetAllocation;

namespace SportsUtils {

void GenerateSalaries(SportTeam& team);
bool IsSalariesGenerated(const SportTeam& team);
double CalcAllPlayersSalaryTotal(const SportTeam& team);
// Draws the salaries, and a budget that covers them and one more.
void SetBaseBudget(SportTeam& team);

double CalcTotalSponsorFunding(const SportTeam& team);
double CalcTotalBudget(const SportTeam& team);
int GetTotalSponsorSlots(const SportTeam& team);

// What is left after salaries and sponsor slots, and what is left of that.
double GetAllocatableBudget(const SportTeam& team);
double GetUnallocatedBudget(const SportTeam& team);
// A team whose salaries exceed its budget now is underpaid from then on.
void SetSportTeamBudgetAllocation(SportTeam& team, const SportTeamBudgetAllocation& toSet);

// The condition that its members get back after a match. It is drawn.
int CalcHealAmount(const SportTeam& team);
bool HasPracticeHeal(const SportTeam& team);

}  // namespace SportsUtils
