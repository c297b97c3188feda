/*
 * Holds the price lists of the three budget shares and turns an amount of money into the tier it
 * reaches. Lookups for a team start from its stored allocation, or from a default one, and go
 * through GetAllocationTierData, which returns a reference into the static lists. FittedTo uses
 * the same lookup to cut a whole allocation down to a budget. Whether the allocation belongs to
 * the current year is a separate question, which only HasValidAllocation answers.
 */
#include "careers/sports/coach/BudgetTiers.h"

#include "careers/sports/teams/SportTeam.h"
#include "core/GameData.h"
#include "util/ZtUtils.h"

#include <map>

using namespace ZtUtils;
using enum SportTeamBudgetAllocationType;

namespace {

// More than the 32 of the dearest recruiting tier. It stands for a team with no allocation at all,
// not for one that gave recruitment nothing, which gets 3.
constexpr int SCOUTED_WITHOUT_A_BUDGET = 100;

// Copies the tiers into a list in the order given. Each list below starts at price 0 and rises,
// and must stay that way: the first tier catches every small amount, and the slider takes the
// first dearer tier as the next one. One list holds one tier type, which the casts further down
// depend on.
template <class Tier>
BudgetAllocationLeveledEffectsList Ladder(const char* title, const char* icon, std::initializer_list<Tier> tiers) {
    BudgetAllocationLeveledEffectsList ladder = {{}, title, icon};
    for (const Tier& tier : tiers) ladder.list.push_back(std::make_shared<Tier>(tier));
    return ladder;
}

// clang-format off
const std::map<SportTeamBudgetAllocationType, BudgetAllocationLeveledEffectsList> teamBudgetAllocationEffectsDict = {
    {RECRUITMENT, Ladder<RecruitingTierData>("Recruiting", "clipboard_check", {
        {0, 3, 0}, {30'000, 4, 0}, {80'481, 5, 0}, {215'691, 7, 1}, {1'553'842, 10, 1}, {4'168'486, 15, 2},
        {11'182'781, 20, 2}, {30'000'000, 32, 3}})},
    {HEALING, Ladder<HealTierData>("Medical Staffing", "sport_condition", {
        {0, 0, 0, 0}, {18'640, 10, 0, 0}, {366'591, 25, 0, 0}, {739'864, 40, 0, 0}, {1'493'212, 50, 5, 0},
        {3'013'638, 75, 15, 0}, {6'082'202, 75, 30, 5}, {24'774'237, 85, 50, 25}, {500'000'000, 95, 75, 50}})},
    {TRAINING, Ladder<PracticeTierData>("Training", "sport_whistle", {
        {0, 3}, {30'000, 4}, {81'584, 5}, {221'866, 6}, {603'358, 7}, {1'640'816, 8}, {4'462'154, 9},
        {12'134'706, 10}, {33'000'000, 11}})},
};
// clang-format on

SportTeamBudgetAllocation AllocationOf(const SportTeam& team) {
    return team.sportTeamBudgetAllocationData.value_or(SportTeamBudgetAllocation());
}

}  // namespace

SportTeamBudgetAllocation SportTeamBudgetAllocation::FittedTo(double budget) const {
    SportTeamBudgetAllocation fitted = *this;
    // The pairs hold references, so changing an amount in shares changes fitted itself.
    std::pair<SportTeamBudgetAllocationType, double&> shares[] = {{HEALING, fitted.healAllocation},
                                                                  {TRAINING, fitted.practiceAllocation},
                                                                  {RECRUITMENT, fitted.recruitmentAllocation}};
    // Money above a tier's price buys nothing, so each share first drops to the price it reaches.
    for (auto& [type, amount] : shares) amount = SportsUtils::GetAllocationTierData(type, amount).requirementValue;
    // Takes one tier at a time from the largest share. With a budget of 1,000,000, shares of
    // 739,864 for healing, 221,866 for training and 80,481 for recruitment make 1,042,211, so
    // healing falls to 366,591 and the total of 668,938 fits. On a tie the first in shares gives
    // way. A negative budget counts as 0, since the shares can't go below that and the loop would
    // not end.
    while (fitted.SumAll() > std::max(0.0, budget)) {
        auto& [type, amount] = *std::ranges::max_element(shares, {}, [](const auto& share) { return share.second; });
        // The 1 takes the amount just under its own tier's price, without which the lookup would
        // return the same tier.
        amount = SportsUtils::GetAllocationTierData(type, amount - 1).requirementValue;
    }
    return fitted;
}

RecruitingTierData::RecruitingTierData(double requirement, int playersScouted, int extraNegotiations)
    : numberOfPlayersScouted(playersScouted), additionalAthleteContractNegotiations(extraNegotiations) {
    requirementValue = requirement;
    title = "Recruitment";
}

std::string RecruitingTierData::GetDesc() const {
    const std::string scouted = "Players Scouted: " + BoldText(numberOfPlayersScouted);
    if (additionalAthleteContractNegotiations <= 0) return scouted;
    return scouted + "\nAdditional Contract Negotiation Attempts: " + BoldText(additionalAthleteContractNegotiations);
}

HealTierData::HealTierData(double requirement, int postMatch, int postPractice, int onTheBench)
    : postMatchBonus(postMatch), practiceHealPctBonus(postPractice), benchHealPctBonus(onTheBench) {
    requirementValue = requirement;
    title = "Medical";
}

std::string HealTierData::GetDesc() const {
    // A bonus of 0 gives no line, so the first tier's text is empty and the caller has to put
    // words in its place. The line breaks belong to the second and third labels, which works as
    // long as no tier has those bonuses without the first.
    const auto line = [](const char* label, int bonus) {
        return bonus ? label + Bold(PercentageNumberColored(bonus)) : "";
    };
    return line("Post Match Recovery: ", postMatchBonus) + line("\nPost Practice Recovery: ", practiceHealPctBonus) +
           line("\nIn Match Recovery: ", benchHealPctBonus);
}

PracticeTierData::PracticeTierData(double requirement, int practices) : maxNumberOfPractices(practices) {
    requirementValue = requirement;
    title = "Training";
}

std::string PracticeTierData::GetDesc() const { return "Practices per year: " + BoldText(maxNumberOfPractices); }

namespace SportsUtils {

const BudgetAllocationLeveledEffectsList& GetStaticData(SportTeamBudgetAllocationType type) {
    // Throws for a type that has no list.
    return teamBudgetAllocationEffectsDict.at(type);
}

const LevelData& GetAllocationTierData(SportTeamBudgetAllocationType type, double amount) {
    // Amounts below 0 count as 0, which the tier at price 0 always meets. The slider relies on
    // this when it asks for one less than nothing.
    return *GetStaticData(type).GetTopQualifiedTier(std::max(0.0, amount));
}

std::string GetTopQualifiedTierTitle(SportTeamBudgetAllocationType type, double amount) {
    return GetStaticData(type).GetTopQualifiedTierTitle(std::max(0.0, amount));
}

const RecruitingTierData& GetHighestScoutingTier(double amount) {
    // The cast holds because the recruitment list is built from RecruitingTierData alone.
    return static_cast<const RecruitingTierData&>(GetAllocationTierData(RECRUITMENT, amount));
}

AllocationTierListData GetAllocationTierListData(SportTeamBudgetAllocationType type, const LevelData& tier,
                                                 bool isSelected) {
    // A tier's own price reaches exactly that tier, so looking up the title by price gives the
    // title of this row.
    return {GetStaticData(type).iconName, GetTopQualifiedTierTitle(type, tier.requirementValue), tier.GetDesc(),
            isSelected, tier.requirementValue};
}

const HealTierData& GetCurrHealTierData(const SportTeam& team) {
    return static_cast<const HealTierData&>(GetAllocationTierData(HEALING, AllocationOf(team).healAllocation));
}

const RecruitingTierData& GetCurrScoutTierData(const SportTeam& team) {
    return GetHighestScoutingTier(AllocationOf(team).recruitmentAllocation);
}

int GetMaxPracticesForTeam(const SportTeam& team) {
    const LevelData& tier = GetAllocationTierData(TRAINING, AllocationOf(team).practiceAllocation);
    return static_cast<const PracticeTierData&>(tier).maxNumberOfPractices;
}

int GetMaxNumberPlayersScouted(const SportTeam& team) {
    // Without this check, a team with no allocation would be scouted for by the default
    // allocation's tier.
    return team.sportTeamBudgetAllocationData ? GetCurrScoutTierData(team).numberOfPlayersScouted
                                              : SCOUTED_WITHOUT_A_BUDGET;
}

bool HasValidAllocation(const SportTeam& team) {
    // An allocation from an earlier age stays on the team and the tier lookups above still use it,
    // but it doesn't count as this year's budget.
    return team.sportTeamBudgetAllocationData && team.sportTeamBudgetAllocationData->ageGenerated == Life().age;
}

}  // namespace SportsUtils
