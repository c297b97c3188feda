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
    return Round(mult * RandomRangeInclusive(GetStaticData(team.sportLeagueType).annualSalaryRange), 2);
}

}  // namespace

void GenerateSalaries(SportTeam& team) {
    for (const auto& [id, athlete] : team.allTeamMembersMap)
        athlete->salary = DrawSalary(team, athlete->isFamous ? RandomRangeInclusive(STAR_SALARY_MULT) : 1);
}

bool IsSalariesGenerated(const SportTeam& team) { return CalcAllPlayersSalaryTotal(team) != 0; }

double CalcAllPlayersSalaryTotal(const SportTeam& team) {
    double total = 0;
    for (const auto& [id, athlete] : team.allTeamMembersMap) total += athlete->salary;
    return Round(total, 2);
}

void SetBaseBudget(SportTeam& team) {
    GenerateSalaries(team);
    team.baseBudget = Round(DrawSalary(team) + CalcAllPlayersSalaryTotal(team), 2);
}

double CalcTotalSponsorFunding(const SportTeam& team) {
    double total = 0;
    for (const auto& [id, offer] : team.sponsorDealData) total += offer->GetContractSalary();
    return total;
}

double CalcTotalBudget(const SportTeam& team) { return CalcTotalSponsorFunding(team) + team.baseBudget; }
int GetTotalSponsorSlots(const SportTeam& team) { return Constants::MIN_TEAM_SPONSOR_SLOTS + team.expandedSlots; }

double GetAllocatableBudget(const SportTeam& team) {
    return Round(CalcTotalBudget(team) - CalcAllPlayersSalaryTotal(team) - team.sponsorSlotSpentBudget, 2);
}

double GetUnallocatedBudget(const SportTeam& team) {
    const auto& allocation = team.sportTeamBudgetAllocationData;
    return GetAllocatableBudget(team) - (allocation ? allocation->SumAll() : 0);
}

void SetSportTeamBudgetAllocation(SportTeam& team, const SportTeamBudgetAllocation& toSet) {
    constexpr auto UNDERPAID = SportTeamModifierType::UNDERPAID;
    team.sportTeamBudgetAllocationData = toSet;
    if (CalcAllPlayersSalaryTotal(team) > CalcTotalBudget(team))
        team.sportTeamModifiers[UNDERPAID] = CreateTeamModifier(UNDERPAID);
}

int CalcHealAmount(const SportTeam& team) {
    return RoundToInt(GetMultiplier(team.sportTeamModifiers, SportTeamModifierType::HEALTHCARE_CONNECTS) *
                      RandomRangeInclusive(HEAL_AMOUNT));
}

bool HasPracticeHeal(const SportTeam& team) {
    return team.IsPro() && GetCurrHealTierData(team).practiceHealPctBonus != 0;
}

}  // namespace SportsUtils
