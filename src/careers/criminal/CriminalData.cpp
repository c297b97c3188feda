/*
 * Keeps the figures of a criminal organization consistent: goons, proficiency in the trades,
 * notoriety, and what follows from them. totalStrength and gangSize are stored results, so a
 * change of goons or proficiency should go through GoonCountChange or GainProficiency, which
 * refresh what depends on it and report to the achievements. Ranks, titles and profits are
 * computed on request.
 */
#include "careers/criminal/CriminalData.h"

#include "core/texts/Figures.h"
#include "progression/achievements/AchievementManager.h"
#include "staticdata/DatabaseHelper.h"
#include "util/ZtUtils.h"
#include "util/ZtUtils/Tables.h"

using namespace ZtUtils;
using enum CrimIncomeType;

namespace {

constexpr IntRange FIRST_PROFICIENCY = {5, 10}, FIRST_GOONS = {1, 5};
constexpr double YEARLY_PROFIT_MULTIPLIER = 7000;
constexpr int MIDDLE_RANK_FROM = 25, TOP_RANK_FROM = 75;

// Least goon counts, in ascending order. CalculateGangSize relies on the order, and the entry for
// 0 makes sure that some title fits.
constexpr std::pair<int, const char*> GANG_SIZES[] = {
    {0, "Part-time Criminals"},     {10, "Local Troublemakers"},   {50, "Street Gang"},
    {250, "Organized Crime Group"}, {500, "Criminal Association"}, {1000, "International Criminal Syndicate"},
};

}  // namespace

// clang-format off
const CrimTrade CRIM_TRADES[3] = {
    {DRUGS, "Drugs", "drug_pill", AchievementUtils::CRIM_PROFICIENCY_DRUG,
     {"Street Dealer", "Distributor", "Drug Kingpin"}},
    {EXTORTION, "Extortion", "extortion", AchievementUtils::CRIM_PROFICIENCY_EXTORTION,
     {"Crook", "Enforcer", "Boss"}},
    {ARMS_TRADE, "Arms Trade", "armstrade", AchievementUtils::CRIM_PROFICIENCY_GUN,
     {"Gun Runner", "Arms Smuggler", "International Trafficker"}},
};
// clang-format on

const CrimTrade& CrimTrade::Of(CrimIncomeType type) { return RowOf(CRIM_TRADES, type); }

// Goons and proficiencies are drawn first because the last two calls derive strength and size from
// them.
std::shared_ptr<CriminalEmpire> CriminalEmpire::Create() {
    auto empire = std::make_shared<CriminalEmpire>();
    empire->orgName = DatabaseHelper::instance->GetCriminalOrgName();
    empire->goonCount = RandomRangeInclusive(FIRST_GOONS);
    for (const CrimTrade& trade : CRIM_TRADES)
        empire->criminalProficiency[trade.type] = RandomRangeInclusive(FIRST_PROFICIENCY);
    empire->CalcUpdateTotalStrength();
    empire->CalculateGangSize();
    return empire;
}

// Adds two comparisons, each worth 0 or 1: 24 gives 0, 25 gives 1 and 75 gives 2. The result
// indexes the three rank titles of a trade.
int CriminalEmpire::CalcProficiencyRank(int proficiency) {
    return (proficiency >= MIDDLE_RANK_FROM) + (proficiency >= TOP_RANK_FROM);
}

// A trade without an entry counts as 0, and looking it up doesn't add one.
int CriminalEmpire::GetProficiency(CrimIncomeType type) const {
    const auto found = criminalProficiency.find(type);
    return found == criminalProficiency.end() ? 0 : found->second;
}

std::string CriminalEmpire::GetRankTitle(CrimIncomeType type) const {
    return CrimTrade::Of(type).proficiencyRankTitles[CalcProficiencyRank(GetProficiency(type))];
}

std::vector<CrimTrade> CriminalEmpire::GetTradesToLearn() const {
    std::vector<CrimTrade> trades;
    for (const CrimTrade& trade : CRIM_TRADES)
        if (GetProficiency(trade.type) < MAX_PROFICIENCY) trades.push_back(trade);
    return trades;
}

// Proficiency alone decides, not the number of goons: 10 in each of the three trades makes 30 *
// 7,000 = 210,000.
double CriminalEmpire::CalculatePotentialProfits() const {
    double profits = 0;
    for (const CrimTrade& trade : CRIM_TRADES) profits += GetProficiency(trade.type) * YEARLY_PROFIT_MULTIPLIER;
    return profits;
}

void CriminalEmpire::CalcUpdateTotalStrength() {
    totalStrength = goonCount;
    for (const CrimTrade& trade : CRIM_TRADES) totalStrength += GetProficiency(trade.type);
}

// Each match overwrites the one before, so the largest size reached remains. With 60 goons that is
// "Street Gang".
void CriminalEmpire::CalculateGangSize() {
    for (const auto& [least, title] : GANG_SIZES)
        if (goonCount >= least) gangSize = title;
}

// The entry for 0 always counts, hence the 1 taken off: 60 goons match three entries and give rank
// 2.
int CriminalEmpire::GetSizeRank() const {
    return int(std::ranges::count_if(GANG_SIZES, [&](const auto& size) { return goonCount >= size.first; })) - 1;
}

// Only the upper end is capped here. A caller that lowers notoriety has to limit the amount
// itself, as HandleNotorietyNewYear does.
std::string CriminalEmpire::NotorietyGain(int amountToGain) {
    notoriety = std::min(notoriety + amountToGain, MAX_NOTORIETY);
    if (amountToGain == 0) return {};
    return StatChangeFormat("Notoriety", NumberChangeDisplayFormatReverse(amountToGain, true));
}

std::string CriminalEmpire::GoonCountChange(int changeAmount) {
    // At least one member always remains: 3 goons less 10 leaves 1.
    goonCount = std::max(1, goonCount + changeAmount);
    CalcUpdateTotalStrength();
    CalculateGangSize();
    AchievementManager::UpdateAchievement(AchievementUtils::CRIM_GOONS, goonCount, false);
    if (changeAmount == 0) return {};
    return ChangeLine(orgName, changeAmount);
}

// The line tells of the gain asked for, so TrainProficiency cuts its gain to what still fits
// before it calls this.
std::string CriminalEmpire::GainProficiency(CrimIncomeType cit, int gain) {
    const CrimTrade& trade = CrimTrade::Of(cit);
    const int proficiency = std::min(GetProficiency(cit) + gain, MAX_PROFICIENCY);
    criminalProficiency[cit] = proficiency;
    CalcUpdateTotalStrength();
    AchievementManager::UpdateAchievement(trade.achievement, proficiency, false);
    if (gain == 0) return {};
    return ChangeLine(trade.displayText, gain);
}
