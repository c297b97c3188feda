/*
 * Holds the state of one body and the steps that change it, while the curves and limits come from
 * BodyDataUtils. A new body gets its parts, then a height type, then height and weight, because
 * the height depends on the type. Later years add to the stored height and weight instead of
 * computing them anew, so earlier deviations last. Parts are reached through two overloads: the
 * mutable one completes the map and gives a reference, the const one gives a copy.
 */
#include "life/character/body/BodyData.h"

#include "life/character/body/BodyDataUtils.h"
#include "util/ZtUtils.h"

#include <algorithm>

using namespace BodyDataUtils;

namespace {

// In percent, and one less for each point of health left: 35 at health 0, 26 at health 9. From the
// threshold of 10 on there is no chance at all.
constexpr int INJURY_CHANCE_AT_NO_HEALTH = 35;

constexpr DoubleRange MALE_BASE_WEIGHT = {9, 11.5}, OTHER_BASE_WEIGHT = {8.5, 11};
constexpr double FIRST_WEIGHT_SPREAD_PCT = 5, GROWTH_SPREAD_PCT = 2;
constexpr int LAST_AGE_OF_GROWTH = 25, FIRST_AGE_OF_SHRINKING = 60;
constexpr DoubleRange YEARLY_SHRINKING = {0.2, 2};

std::string YearReport(const char* what, const std::string& change, double before, double after) {
    return fmt::format("{} changed by: {} ({})", what, change,
                       ZtUtils::PercentageNumberColored(ZtUtils::PercentageChange(before, after)));
}

}  // namespace

void BodyPartData::ChangeHealth(int change, bool instantHealInjury) {
    // An injury outlasts a gain in health unless the caller asks for instant healing.
    ZtUtils::ChangeIntRespectMinMax(health, change, 0, maxHealth);
    if (instantHealInjury) isInjured = false;
}

int BodyPartData::ChangeMaxHealth(int change) {
    // Health is left as it is, so lowering the maximum does not pull health down with it.
    return ZtUtils::ChangeIntRespectMinMax(maxHealth, change, BODY_PART_HEALTH_MIN, BODY_PART_HEALTH_MAX);
}

void BodyPartData::ChangeHealthPct(double changePct) { ChangeHealth(ToInt(maxHealth * changePct)); }

bool BodyPartData::IsInBadCondition() const { return health < BAD_CONDITION_THRESHOLD; }

double BodyPartData::CalcInjuryChance() const { return IsInBadCondition() ? INJURY_CHANCE_AT_NO_HEALTH - health : 0; }

BodyData::BodyData(Gender biologicalGender, int age) : biologicalGender(biologicalGender) {
    InitBodyPartMap();
    // Must precede HandleInitHeight, which scales the height by this type.
    heightType = ZtUtils::RandomEnumValue<HeightType>();
    HandleInitHeight(age);
    HandleInitWeight(age);
}

BodyData::BodyData(Gender biologicalGender, const BodyData& parent1BodyData, const BodyData& parent2BodyData)
    : BodyData(biologicalGender, 0) {
    // The integer division rounds down: MEDIUM (1) and LARGE (2) give 3 / 2 = 1, so MEDIUM.
    heightType = HeightType((int(parent1BodyData.heightType) + int(parent2BodyData.heightType)) / 2);
}

double BodyData::GetBaseWeightVal() {
    // Drawn once on first use and then kept, so that the body stays on one weight curve. A body
    // saved without the value gets it here too.
    if (baseWeightVal == 0)
        baseWeightVal =
            ZtUtils::RandomRangeInclusive(biologicalGender == Gender::male ? MALE_BASE_WEIGHT : OTHER_BASE_WEIGHT);
    return baseWeightVal;
}

void BodyData::HandleInitHeight(int age) { height = CalcHeightForAge(*this, age); }

void BodyData::HandleInitWeight(int age) {
    weight =
        ZtUtils::RandomPercentSymmetrical(CalcWeightForAge(*this, age, GetBaseWeightVal()), FIRST_WEIGHT_SPREAD_PCT);
}

std::string BodyData::GetHeightDisplay(bool useFeetInches) const {
    return BodyDataUtils::GetHeightDisplay(height, false, useFeetInches);
}

std::string BodyData::GetWeightDisplay() const { return BodyDataUtils::GetWeightDisplay(weight, false); }

void BodyData::HandleAnnualHeightChange(int age, double multiplier) {
    // Between the two ages, from 26 to 59, height stays the same. The multiplier applies to growth
    // only.
    if (age <= LAST_AGE_OF_GROWTH) {
        height += ZtUtils::RandomPercentSymmetrical(CalcHeightGain(*this, age) * multiplier, GROWTH_SPREAD_PCT);
    } else if (age >= FIRST_AGE_OF_SHRINKING && heightLostCM < MAX_HEIGHT_LOSS) {
        const double loss = ZtUtils::RandomRangeInclusive(YEARLY_SHRINKING);
        // The limit is tested before the draw and does not trim it: a total of 9.9 still allows
        // one more loss. The height itself loses the unrounded amount.
        heightLostCM = ZtUtils::Round(heightLostCM + loss, 1);  // Fewer digits to save.
        height -= loss;
    }
}

void BodyData::HandleAnnualWeightChange(int age, double multiplier) {
    // The curve is flat from 20 on, so later years add nothing.
    weight += CalcAnnualWeightGain(*this, age, GetBaseWeightVal()) * multiplier;
}

std::string BodyData::ChangeHeightAndGetString(int age) {
    const double before = height;
    HandleAnnualHeightChange(age);
    return YearReport("Height", BodyDataUtils::GetHeightDisplay(height - before, true, false), before, height);
}

std::string BodyData::ChangeWeightAndGetString(int age) {
    const double before = weight;
    HandleAnnualWeightChange(age);
    return YearReport("Weight", BodyDataUtils::GetWeightDisplay(weight - before, true), before, weight);
}

void BodyData::InitBodyPartMap() {
    bodyPartMap.clear();
    bodyPartMap.reserve(ALL_BODY_PARTS.size());
    for (const BodyPartType type : ALL_BODY_PARTS) bodyPartMap[type] = {type};
}

const BodyData::PartMap& BodyData::GetBodyPartMap() {
    // try_emplace leaves the parts that exist untouched and adds only those that are lacking.
    if (bodyPartMap.size() < ALL_BODY_PARTS.size())
        for (const BodyPartType type : ALL_BODY_PARTS) bodyPartMap.try_emplace(type, BodyPartData{type});
    return bodyPartMap;
}

// All parts are there before the first is handed out, so that no later one moves it.
BodyPartData& BodyData::GetBodyPartData(BodyPartType type) {
    GetBodyPartMap();
    return bodyPartMap.at(type);
}

BodyPartData BodyData::GetBodyPartData(BodyPartType type) const { return ZtUtils::GetValue(bodyPartMap, type, {type}); }

BodyPartType BodyData::GetRandomBodyPartType() { return ZtUtils::GetRandomFromList(ALL_BODY_PARTS); }

bool BodyData::HasInjury() const { return !GetInjuredBodyParts().empty(); }

bool BodyData::HasInjury(const std::vector<BodyPartType>& filteredPartsList) const {
    return std::ranges::any_of(filteredPartsList, [&](BodyPartType type) { return GetBodyPartData(type).isInjured; });
}

std::vector<BodyPartData> BodyData::GetInjuredBodyParts() const {
    std::vector<BodyPartData> injured;
    // Walks the map as it is, so a lacking part counts as uninjured. The result holds copies:
    // changing them does not change the body.
    for (const auto& [type, part] : bodyPartMap)
        if (part.isInjured) injured.push_back(part);
    return injured;
}

void BodyData::HealAllInjuries() {
    // Clears the flags only. Lost health and a lowered maximum remain.
    for (const BodyPartType type : ALL_BODY_PARTS) GetBodyPartData(type).isInjured = false;
}

bool BodyData::CanHospitalHeal(BodyPartType type) const {
    return GetBodyPartData(type).yearlyHealCount < MAX_YEARLY_HEAL_PER_PART;
}

void BodyData::ResetYearlyHeals() {
    for (const BodyPartType type : ALL_BODY_PARTS) GetBodyPartData(type).yearlyHealCount = 0;
}
