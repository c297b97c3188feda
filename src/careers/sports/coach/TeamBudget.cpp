/*
 * Does the yearly sums of a coached team. The base budget and the sponsors make the total,
 * salaries and sponsor slots come off it, and the rest can be split into allocations.
 * SetBaseBudget has to run first, because the base is built on the salaries that it draws. After
 * that, LeaveSalaryToSuccessor and PayNewcomer belong together: one sets a leaver's pay aside and
 * the other hands it on, so a swap leaves the salary total as it was.
 */
#include "careers/sports/coach/TeamBudget.h"

#include "careers/sports/SportConstants.h"
#include "careers/sports/contracts/SportContracts.h"
#include "careers/sports/tables/LeagueTable.h"
#include "careers/sports/teams/SportTeam.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;

namespace SportsUtils {
namespace {

constexpr DoubleRange STAR_SALARY_MULT = {1.8, 3.5};
constexpr IntRange HEAL_AMOUNT = {20, 49};

double DrawSalary(const SportTeam& team, double mult = 1) {
    return Round(mult * RandomRangeInclusive(GetStaticData(team.sportLeagueType).annualSalaryRange));
}

bool PaysSalaries(const SportTeam& team) { return team.playerIsCoach && team.IsPro(); }

// The league's lowest, or as much of it as the coach has left.
double CalcRookieSalary(const SportTeam& team) {
    // Takes whole dollars between nothing and the league's lowest salary. If that is 500, a coach
    // with 320.70 left pays 320, one with 900 left pays 500, and one who has overspent pays 0.
    return std::clamp(std::floor(GetUnallocatedBudget(team)), 0.0,
                      GetStaticData(team.sportLeagueType).annualSalaryRange.min);
}

}  // namespace

void GenerateMissingSalaries(SportTeam& team) {
    // A salary of 0 stands for none drawn yet; whoever has one keeps it.
    for (const auto& [id, athlete] : team.allTeamMembersMap)
        if (athlete->salary == 0)
            athlete->salary = DrawSalary(team, athlete->isFamous ? RandomRangeInclusive(STAR_SALARY_MULT) : 1);
}

double CalcAllPlayersSalaryTotal(const SportTeam& team) {
    // Salaries waiting for a successor still count, or each departure would look like money to
    // spend.
    double total = std::accumulate(team.vacantSalaries.begin(), team.vacantSalaries.end(), 0.0);
    for (const auto& [id, athlete] : team.allTeamMembersMap) total += athlete->salary;
    return Round(total, 2);
}

void SetBaseBudget(SportTeam& team) {
    // Set to 0 first, since GenerateMissingSalaries passes over anybody with a salary. The vacant
    // ones must go too, or they would be added into the new base.
    for (const auto& [id, athlete] : team.allTeamMembersMap) athlete->salary = 0;
    team.vacantSalaries.clear();
    GenerateMissingSalaries(team);
    // The extra draw is what the coach can split before any sponsor pays. With salaries of 4,000
    // and a draw of 600, the base is 4,600 and 600 is free.
    team.baseBudget = Round(DrawSalary(team) + CalcAllPlayersSalaryTotal(team), 2);
}

void LeaveSalaryToSuccessor(SportTeam& team, const Athlete& leaver) {
    if (PaysSalaries(team)) team.vacantSalaries.push_back(leaver.salary);
}

void PayNewcomer(SportTeam& team, Athlete& newcomer) {
    if (!PaysSalaries(team)) return;
    if (team.vacantSalaries.empty()) {
        newcomer.salary = CalcRookieSalary(team);
    } else {
        // The salary vacated last is handed out first.
        newcomer.salary = team.vacantSalaries.back();
        team.vacantSalaries.pop_back();
    }
}

double CalcTotalSponsorFunding(const SportTeam& team) {
    double total = 0;
    for (const auto& [id, offer] : team.sponsorDealData) total += offer->GetContractSalary();
    return total;
}

double CalcTotalBudget(const SportTeam& team) { return CalcTotalSponsorFunding(team) + team.baseBudget; }
int GetTotalSponsorSlots(const SportTeam& team) {
    using namespace Constants;
    // A negative number of expanded slots counts as none, and the sum never passes the maximum.
    return MIN_TEAM_SPONSOR_SLOTS + std::clamp(team.expandedSlots, 0, MAX_TEAM_SPONSOR_SLOTS - MIN_TEAM_SPONSOR_SLOTS);
}

double GetAllocatableBudget(const SportTeam& team) {
    return Round(CalcTotalBudget(team) - CalcAllPlayersSalaryTotal(team) - team.sponsorSlotSpentBudget, 2);
}

double GetUnallocatedBudget(const SportTeam& team) {
    const auto& allocation = team.sportTeamBudgetAllocationData;
    // This can be negative when the budget has shrunk since the split. FitAllocationToBudget
    // brings the allocation back within it.
    return GetAllocatableBudget(team) - (allocation ? allocation->SumAll() : 0);
}

double GetBudgetToSplit(const SportTeam& team) { return std::max(0.0, Round(GetAllocatableBudget(team))); }

void FitAllocationToBudget(SportTeam& team) {
    if (auto& allocation = team.sportTeamBudgetAllocationData)
        allocation = allocation->FittedTo(GetBudgetToSplit(team));
}

// Sponsor slots and allocations are left out, so overspending on those alone doesn't make a team
// underfunded.
bool IsUnderfunded(const SportTeam& team) { return CalcAllPlayersSalaryTotal(team) > CalcTotalBudget(team); }

void SetSportTeamBudgetAllocation(SportTeam& team, const SportTeamBudgetAllocation& toSet) {
    constexpr auto UNDERPAID = SportTeamModifierType::UNDERPAID;
    team.sportTeamBudgetAllocationData = toSet;
    if (IsUnderfunded(team)) team.sportTeamModifiers[UNDERPAID] = CreateTeamModifier(UNDERPAID);
}

int CalcHealAmount(const SportTeam& team) {
    return RoundToInt(GetMultiplier(team.sportTeamModifiers, SportTeamModifierType::HEALTHCARE_CONNECTS) *
                      RandomRangeInclusive(HEAL_AMOUNT));
}

bool HasPracticeHeal(const SportTeam& team) {
    return team.IsPro() && GetCurrHealTierData(team).practiceHealPctBonus != 0;
}

}  // namespace SportsUtils
