#include "careers/leader/nations/PlayerCountry.h"

#include "ui/Theme.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;
using enum AllocationType;

namespace {

using Boost = CountryBoostMultiplierID;

constexpr IntRange FIRST_LAND = {50'000, 99'999}, FIRST_TREASURY = {1'000'000, 4'999'999};
constexpr DoubleRange FIRST_POPULATION = {250'000, MILLION};
constexpr double FIRST_MILITARY_PCT = 25, FIRST_GOODS_PCT = 25;

constexpr double INCOME_A_HEAD = 550;
// A year's happiness at the highest tax, and what a year without any tax adds to the 1 of the usual one.
constexpr double MAX_TAX_HAPPINESS = -30, NO_TAX_HAPPINESS = 10;

// A young army's units cost less.
constexpr double MIILITARY_NOOB_COST = 2250, MILITARY_PROD_COST = 4500, YOUNG_ARMY = 500'000;
constexpr double UPKEEP_SHARE = 0.05;

constexpr double GROWTH = 0.2, CROWDED_GROWTH = 0.01, CROWDED = 500 * MILLION, GROWTH_SPREAD_PCT = 5;
constexpr double BLISS_GROWTH = 0.02, MOST_WHO_LEAVE = 0.25;

}  // namespace

PlayerCountry::PlayerCountry(std::string newName, GovtStyleID style) : currGovtStyleID(style) {
    id = Guid::NewGuid();
    name = std::move(newName);
    landData.landSize = RandomRangeInclusive(FIRST_LAND);
    treasury = RandomRangeInclusive(FIRST_TREASURY);
    population = std::ceil(RandomRangeInclusive(FIRST_POPULATION));
    Allocate(FIRST_MILITARY_PCT, FIRST_GOODS_PCT);
    GainMilitaryUnits(Allocation(MILITARY).value);
    GoodsChange(Allocation(GOODS).value);
    UpdateCountryRankValue();
}

PlayerCountry::PlayerCountry(const NpcCountry& npc)
    : Country(npc), currGovtStyleID(npc.govtStyleID), availableNukes(npc.nukeCount) {
    Allocate(FIRST_MILITARY_PCT, FIRST_GOODS_PCT);
}

std::string PlayerCountry::GetDispName(bool bold) const {
    return StringColor(Country::GetDispName(bold), Colors().leaderColor);
}

bool PlayerCountry::HasEffect(MiscCountryEffectID effect) const {
    for (const GovtEffectObj& ofStyle : GetGovtStyle().govtEffectList)
        if (ofStyle.miscCountryEffectID == effect) return true;
    for (const auto& [id, wonder] : wonderDynamicDict)
        if (wonder.miscCountryEffectID == effect && wonder.isWonderComplete()) return true;
    return false;
}

double PlayerCountry::GetWonderBoost(Boost boost) const {
    double pct = 0;
    for (const auto& [id, wonder] : wonderDynamicDict)
        if (wonder.countryBoostMultiplierID == boost && wonder.isWonderComplete()) pct += wonder.buffPct;
    return pct;
}

double PlayerCountry::GetStateBoost(Boost boost) const {
    double pct = 0;
    for (const GovtEffectObj& ofStyle : GetGovtStyle().govtEffectList)
        if (ofStyle.countryBoostMultiplierID == boost) pct += ofStyle.effectPct;
    for (const auto* buffs : {&anarchyBuffObjs, &warBuffObjs})
        for (const GovtBuffObj& buff : *buffs)
            if (buff.countryBoostMultiplierID == boost) pct += buff.effectPct;
    return pct;
}

double PlayerCountry::GetBoostMultiplierByID(Boost boost) const {
    return 1 + (GetStateBoost(boost) + GetWonderBoost(boost)) / 100;
}

double PlayerCountry::CalcBaseTaxTreasuryGain(double taxAmt) const {
    return taxAmt / 100 * population * INCOME_A_HEAD * GetBoostMultiplierByID(Boost::TAX_EFFICIENCY);
}

int PlayerCountry::CalcTaxHappiness(double tax) const {
    tax = std::min(tax, maxTax);
    if (tax > DEFAULT_TAX) return CeilToInt((tax - DEFAULT_TAX) / (maxTax - DEFAULT_TAX) * MAX_TAX_HAPPINESS);
    return CeilToInt((1 + GetStateBoost(Boost::HAPPINESS) / 100) * (1 - tax / DEFAULT_TAX) * NO_TAX_HAPPINESS + 1);
}

double PlayerCountry::CalcYearlyHappiness() const {
    const int sure = CalcTaxHappiness(taxPercent);
    return sure + std::max(0, sure) * GetWonderBoost(Boost::HAPPINESS) / 100;
}

void PlayerCountry::SetTax(double tax) {
    if (tax != GetTax()) taxPercent = tax;
    UpdateAllocations();
}

void PlayerCountry::HandleMaxTax(double newMaxTax) {
    maxTax = newMaxTax;
    UpdateAllocations();
}

double PlayerCountry::CalcMilitaryCostPerUnit() const {
    return militaryUnits < YOUNG_ARMY ? MIILITARY_NOOB_COST : MILITARY_PROD_COST;
}

double PlayerCountry::GetCostPerUnit(AllocationType type) const {
    if (type == MILITARY)
        return CalcMilitaryCostPerUnit() / GetBoostMultiplierByID(Boost::MILLITARY_ALLOCATION_EFFICIENCY);
    return type == GOODS ? GOODS_PROD_COST : 1;
}

double PlayerCountry::CalcEstimatedProduction(AllocationType type, double money) const {
    return type == TREASURY ? money : std::ceil(money / GetCostPerUnit(type));
}

void PlayerCountry::Allocate(double militaryPercent, double goodsPercent) {
    if (isInDebt) militaryPercent = goodsPercent = 0;
    const double income = CalcYearlyTreasuryGain();
    for (const auto& [type, percent] : {std::pair{TREASURY, 100 - militaryPercent - goodsPercent},
                                        {MILITARY, militaryPercent},
                                        {GOODS, goodsPercent}})
        Allocation(type) = {percent, CalcEstimatedProduction(type, income * percent / 100)};
}

void PlayerCountry::UpdateAllocations() {
    const double militaryPercent = Allocation(MILITARY).allocationPercent;
    Allocate(militaryPercent, Allocation(GOODS).allocationPercent);
}

void PlayerCountry::HappinessChange(int change) {
    happiness = std::clamp(happiness + change, -MAX_HAPPINESS, MAX_HAPPINESS);
}

double PlayerCountry::DrawPopulationChange() const {
    if (happiness < 0) return population * happiness / MAX_HAPPINESS * MOST_WHO_LEAVE;
    const double rate = RandomPercentSymmetrical(population <= CROWDED ? GROWTH : CROWDED_GROWTH, GROWTH_SPREAD_PCT);
    const double bliss = happiness == MAX_HAPPINESS ? BLISS_GROWTH : 0;
    return GetBoostMultiplierByID(Boost::POPULATION) * population * (rate + bliss);
}

double PlayerCountry::CalcMilitaryUpkeep(double units) { return units * -MILITARY_PROD_COST * UPKEEP_SHARE; }

void PlayerCountry::GainMilitaryUnits(double unitsGained) {
    AvailableMilitaryUnitsChange(unitsGained);
    totalMilitaryUnitsProduced += unitsGained;
}

void PlayerCountry::ResetYearlyFlags() {
    withdrawYearCount = 0;
    reinforcedThisYear = alliedThisYear = allocatedThisYear = taxSetThisYear = false;
    refusedAlliesList.clear();
}
