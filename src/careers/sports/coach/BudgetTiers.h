// What a coach's money buys: the more goes into recruiting, medical staff or training, the higher its tier.
#pragma once
#include "util/Levels.h"

struct SportTeam;

enum class SportTeamBudgetAllocationType { RECRUITMENT = 1, HEALING, TRAINING };

// How the coach has split a year's budget.
struct SportTeamBudgetAllocation {
    double SumAll() const { return healAllocation + practiceAllocation + recruitmentAllocation; }
    // What lies between two tiers' prices buys nothing and is left over. Where the rest is more than the budget, the
    // dearest tiers give way.
    SportTeamBudgetAllocation FittedTo(double budget) const;

    double healAllocation = 0, practiceAllocation = 0, recruitmentAllocation = 0;
    int ageGenerated = 0;  // The year that it is for.
    FIELDS(healAllocation, practiceAllocation, recruitmentAllocation, ageGenerated)
};

struct RecruitingTierData : LevelData {
    RecruitingTierData(double requirement, int playersScouted, int extraNegotiations);
    std::string GetDesc() const override;

    int numberOfPlayersScouted, additionalAthleteContractNegotiations;
};

struct HealTierData : LevelData {
    HealTierData(double requirement, int postMatch, int postPractice, int onTheBench);
    std::string GetDesc() const override;

    int postMatchBonus, practiceHealPctBonus, benchHealPctBonus;
};

struct PracticeTierData : LevelData {
    PracticeTierData(double requirement, int practices);
    std::string GetDesc() const override;

    int maxNumberOfPractices;
};

struct BudgetAllocationLeveledEffectsList : LeveledEffectsList {
    std::string allocationTitle, iconName;
};

struct AllocationTierListData {
    std::string imgPath, title, desc;
    bool isSelected = false;
    double price = 0;
};

namespace SportsUtils {

const BudgetAllocationLeveledEffectsList& GetStaticData(SportTeamBudgetAllocationType type);
// Less than nothing counts as nothing.
const LevelData& GetAllocationTierData(SportTeamBudgetAllocationType type, double amount);
// "Medical <b>IV</b>"
std::string GetTopQualifiedTierTitle(SportTeamBudgetAllocationType type, double amount);
const RecruitingTierData& GetHighestScoutingTier(double amount);
AllocationTierListData GetAllocationTierListData(SportTeamBudgetAllocationType type, const LevelData& tier,
                                                 bool isSelected);

// A team without an allocation is on the first tier of each.
const HealTierData& GetCurrHealTierData(const SportTeam& team);
const RecruitingTierData& GetCurrScoutTierData(const SportTeam& team);
int GetMaxPracticesForTeam(const SportTeam& team);
// Except here: it scouts as good as everybody.
int GetMaxNumberPlayersScouted(const SportTeam& team);
// Whether it was made for this year.
bool HasValidAllocation(const SportTeam& team);

}  // namespace SportsUtils
