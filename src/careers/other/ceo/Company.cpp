/*
 * Gives a company its staff, size class, salary bill and icon. The class name and the bill are
 * stored, so GenCorporateSize has to run again whenever employeeCount changes.
 */
#include "careers/other/ceo/Company.h"

#include "util/ZtUtils/Rolls.h"

#include <limits>

namespace {

constexpr int ICON_COUNT = 30;
constexpr int STAFF_STEP = 50, MOST_STAFF_STEPS = 3;

struct SizeClass {
    double mostEmployees;
    const char* name;
    double yearlySalary;
};

// The first row that fits wins, so the limits must rise, and infinity catches whatever is left.
constexpr SizeClass SIZE_CLASSES[] = {
    {1, "Startup", 0},
    {10, "Startup", 1'000},
    {499, "Small Business", 3'000},
    {1'499, "Local Competitor", 50'000},
    {9'999, "Mid-size Business", 75'000},
    {499'999, "Iconic Enterprise", 100'000},
    {std::numeric_limits<double>::infinity(), "Megacorporation", 200'000},
};

}  // namespace

void Company::InitEmployee() {
    employeeCount = ZtUtils::RandomRangeInclusive(1, MOST_STAFF_STEPS) * STAFF_STEP;
    GenCorporateSize();
}

void Company::GenCorporateSize() {
    for (const SizeClass& size : SIZE_CLASSES) {
        if (employeeCount > size.mostEmployees) continue;
        corporateSizeName = size.name;
        // The whole staff is paid at the rate of the class: 10 employees cost 10,000, but 11 cost
        // 33,000.
        employeeUpkeep = employeeCount * size.yearlySalary;
        return;
    }
}

void Company::GenerateIcon() { iconPath = "c" + std::to_string(ZtUtils::RandomRangeInclusive(1, ICON_COUNT)); }
