/*
 * Works out the price, the chance and the healing of a treatment. The doctor's tier gives the base
 * values, and the row of the body part scales them. QuoteTreatment joins price and chance into one
 * quote, so that a single roll serves both display and treatment. The healing is drawn separately.
 */
#include "life/activities/hospital/HospitalRules.h"

#include "util/Rounding.h"
#include "util/ZtUtils/Rolls.h"
#include "util/ZtUtils/Tables.h"

#include <algorithm>

namespace {

// In the order of BodyPartType. `ease` scales both the chance and what is healed.
constexpr struct {
    double price, ease;
} PART_FACTORS[] = {{1.4, 0.95}, {1.2, 0.97}, {0.9, 0.99}, {1.1, 0.99}, {0.8, 0.98}};

constexpr double HEAL_SPREAD_PCT = 10, CERTAIN = 100;
// The first is a factor, so 0.8 takes a fifth off. The second is added as percentage points.
constexpr double PLATINUM_PRICE_SHARE = 0.8, PLATINUM_EXTRA_CHANCE = 5;

}  // namespace

namespace MiscUtils {

// clang-format off
const OrderedMap<CostTier, HospitalTierData> hospitalTiersMap = {
    //                        Name                    Price      Success    Heals  Free   Shown  Doctor's age
    {CostTier::BUDGET,      {"Intern",               50,        {45, 65},  50,    true,  false, {18, 25}}},
    {CostTier::STANDARD,    {"General Practitioner", 250,       {50, 85},  65,    true,  true,  {25, 35}}},
    {CostTier::PREMIUM,     {"Specialist",           30'000,    {65, 95},  85,    false, true,  {35, 55}}},
    {CostTier::EXTRAVAGANT, {"Renowned Surgeon",     1'500'000, {99, 100}, 100,   false, true,  {35, 65}}},
};
// clang-format on

double CalcTotalHospitalCost(BodyPartType type, CostTier tier, int age) {
    // The age limit is exclusive: 15 is free with a doctor who treats children for nothing, 16
    // pays. A price of 50 with a factor of 1.4 comes to 70.
    const HospitalTierData& doctor = hospitalTiersMap.at(tier);
    return doctor.freeForChild && age < FREE_HOSPITAL_AGE
               ? 0
               : Round(doctor.cost * ZtUtils::RowOf(PART_FACTORS, type).price, 2);
}

double CalcHospitalSuccessRate(BodyPartType type, CostTier tier) {
    const double rate = ZtUtils::RandomRangeInclusive(hospitalTiersMap.at(tier).succRate);
    // The cap would keep a row with an ease above 1 from passing 100.
    return std::min(Round(rate * ZtUtils::RowOf(PART_FACTORS, type).ease), CERTAIN);
}

// Gives the points gained, not the new level, and does not look at the present health. With 47
// percent and a maximum of 60 that is 28 points. A base of 100 can be spread past 100 percent,
// hence the cap.
int CalcHospitalBodyPartConditionChange(const BodyPartData& part, CostTier tier) {
    const double usual =
        ZtUtils::RowOf(PART_FACTORS, part.bodyPartType).ease * hospitalTiersMap.at(tier).baseConditionHeal;
    const int percent = int(ZtUtils::RandomPercentSymmetricalRounded(usual, HEAL_SPREAD_PCT, 2));
    return std::min(percent * part.maxHealth / 100, part.maxHealth);
}

// Without the card both pairs are equal. With it, 350 becomes 280, and a rate of 97 becomes 100
// rather than 102.
HospitalQuote QuoteTreatment(BodyPartType type, CostTier tier, int age, bool hasPlatCard) {
    const double price = CalcTotalHospitalCost(type, tier, age), rate = CalcHospitalSuccessRate(type, tier);
    if (!hasPlatCard) return {type, tier, price, rate, price, rate};
    return {type,
            tier,
            price,
            rate,
            Round(price * PLATINUM_PRICE_SHARE, 2),
            std::min(rate + PLATINUM_EXTRA_CHANCE, CERTAIN)};
}

}  // namespace MiscUtils
