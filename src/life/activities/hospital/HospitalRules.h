// What the four kinds of doctor charge, how often they succeed, and how much they heal.
#pragma once
#include "life/activities/CostTier.h"
#include "life/character/body/BodyData.h"
#include "util/Ranges.h"

struct HospitalTierData {
    std::string name;
    double cost = 0;
    DoubleRange succRate;
    int baseConditionHeal = 0;  // In percent of the part's maximum.
    bool freeForChild = false, showSuccRate = true;
    IntRange doctorAgeRange;
};

// One treatment, as it is offered and then carried out.
struct HospitalQuote {
    BodyPartType bodyPartType = BodyPartType::HEAD;
    CostTier costTier = CostTier::BUDGET;
    double totalCost = 0, successRate = 0;  // Without the platinum card.
    double cost = 0, chance = 0;            // Including it, for who has one.
};

namespace MiscUtils {

inline constexpr int FREE_HOSPITAL_AGE = 16;

// There is no prestigious one.
extern const OrderedMap<CostTier, HospitalTierData> hospitalTiersMap;

double CalcTotalHospitalCost(BodyPartType type, CostTier tier, int age);
// These three draw anew at every call.
double CalcHospitalSuccessRate(BodyPartType type, CostTier tier);
int CalcHospitalBodyPartConditionChange(const BodyPartData& part, CostTier tier);
HospitalQuote QuoteTreatment(BodyPartType type, CostTier tier, int age, bool hasPlatCard);

}  // namespace MiscUtils
