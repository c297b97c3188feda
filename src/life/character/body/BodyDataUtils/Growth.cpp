// The curves of height and weight by age.
#include "life/character/body/BodyDataUtils.h"
#include "util/ZtUtils/Rolls.h"
#include "util/ZtUtils/Tables.h"

#include <algorithm>
#include <cmath>

namespace {

// Height is looked up by year of age. Weight is base * exp(rate * age), so a small change of the
// rate weighs heavily at 20.
struct Curves {
    std::array<double, 20> averageHeightForAge;  // Everybody older has the last.
    double defaultBaseWeight, weightGrowthRate;
};

// clang-format off
constexpr Curves MALE = {
    { 49.784,  86.868,  95.25, 102.362, 109.22, 115.57,  121.92, 128.016, 133.35,  138.43,
     143.51,  149.098, 156.21, 163.83,  170.18, 173.482, 175.26, 175.768, 176.53,  177.038}, 11.95, 0.098};
constexpr Curves FEMALE = {
    { 49.276,  85.09,  93.98,  100.33, 107.95,  115.57, 121.158, 128.27,  133.35,  138.43,
     144.018, 149.86, 156.718, 158.75, 159.766, 162.56, 162.56,  163.068, 163.068, 163.322}, 11.75, 0.088};
// clang-format on

constexpr double HEIGHT_TYPE_FACTORS[] = {0.98, 1, 1.02, 1.05};
// Applies where the table stands still, as between 15 and 16 for FEMALE, and once it has ended.
constexpr double MIN_YEARLY_GROWTH = 0.2;
constexpr std::array BABY_WEIGHT_FOR_AGE = {3.3, 5.643};
constexpr int AGE_OF_FULL_WEIGHT = 20;

// Any gender other than female follows the male curves.
const Curves& CurvesOf(const BodyData& body) { return body.biologicalGender == Gender::female ? FEMALE : MALE; }

}  // namespace

namespace BodyDataUtils {

double CalcHeightForAge(const BodyData& bodyData, int age) {
    const auto& heights = CurvesOf(bodyData).averageHeightForAge;
    // Clamping keeps the index inside the table. A LARGE male of 19 or older gets 177.038 * 1.02,
    // about 180.6 cm.
    return heights[std::clamp(age, 0, int(heights.size()) - 1)] *
           ZtUtils::RowOf(HEIGHT_TYPE_FACTORS, bodyData.heightType);
}

double CalcHeightGain(const BodyData& bodyData, int age) {
    return std::max(MIN_YEARLY_GROWTH, CalcHeightForAge(bodyData, age) - CalcHeightForAge(bodyData, age - 1));
}

double CalcWeightForAge(const BodyData& bodyData, int age, double baseVal) {
    // Comes first because the age is used as an index below.
    age = std::clamp(age, 0, AGE_OF_FULL_WEIGHT);
    // Ages 0 and 1 ignore gender and base value.
    if (age < std::ssize(BABY_WEIGHT_FOR_AGE)) return BABY_WEIGHT_FOR_AGE[age];
    const Curves& curves = CurvesOf(bodyData);
    // Both -1 and an undrawn 0 select the default. For a male of 20 that is 11.95 * exp(1.96),
    // about 84.8 kg.
    return (baseVal > 0 ? baseVal : curves.defaultBaseWeight) * std::exp(curves.weightGrowthRate * age);
}

double CalcAnnualWeightGain(const BodyData& bodyData, int age, double weightBaseVal) {
    // At 21 both ages clamp to 20 and the gain is 0.
    return CalcWeightForAge(bodyData, age, weightBaseVal) - CalcWeightForAge(bodyData, age - 1, weightBaseVal);
}

void SetWeightToAgeExpectedWeight(BodyData& bodyData, int age) { bodyData.SetWeight(CalcWeightForAge(bodyData, age)); }

bool IsWeightHealthy(const BodyData& bodyData, double weight, int age) {
    // Measured against the default curve, not the body's own base value. For a grown male, about
    // 42.4 to 127.3 kg counts as healthy.
    const double expected = CalcWeightForAge(bodyData, age);
    return std::abs(expected - weight) / expected * 100 <= MAX_WEIGHT_DEVIATION_PCT;
}

int CalcWeightHealthDamage(const BodyData& bodyData, double weight, int age) {
    // Draws anew on each call, so a caller that both shows and applies the damage has to keep the
    // result.
    return IsWeightHealthy(bodyData, weight, age) ? 0 : -ZtUtils::RandomRangeInclusive(WRONG_WEIGHT_DMG_RANGE);
}

}  // namespace BodyDataUtils
