#include "careers/ceo/Company.h"

#include "progression/Tier2StaticData.h"
#include "progression/achievements/AchievementManager.h"
#include "util/ZtUtils.h"

#include <limits>

using namespace ZtUtils;

namespace {

constexpr int ICON_COUNT = 30;
constexpr int STAFF_STEP = 50, MOST_STAFF_STEPS = 3;
constexpr IntRange STAFF_TAKEN_OVER = {Company::LEAST_STAFF_TAKEN_OVER, 99}, SMALL_STAFF_CHANGE = {5, 19};
constexpr DoubleRange SHARE_OF_STAFF_CHANGED = {0.5, 0.9};
constexpr double SMALL_STAFF = 50, UNITS_PER_EMPLOYEE = 300;
constexpr double SHARE_OF_DIVIDEND_FROM_FUNDS = 0.9;

// By the product's tier.
constexpr IntRange HYPE_GAINS[] = {{10, 29}, {20, 39}, {40, 69}}, HYPE_DECAYS[] = {{10, 24}, {5, 19}, {1, 14}};
constexpr IntRange SURE_SALES_PCT = {10, 49}, HYPE_OF_SALE = {10, 14};

int DrawByTier(const IntRange (&ranges)[3], int tier) {
    return tier >= 0 && tier <= CompanyProduct::GREAT ? RandomRangeInclusive(ranges[tier]) : 1;
}

struct SizeClass {
    double mostEmployees;
    const char* name;
    double yearlySalary;
};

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
    employeeCount = RandomRangeInclusive(1, MOST_STAFF_STEPS) * STAFF_STEP;
    GenCorporateSize();
}

void Company::GenCorporateSize() {
    for (const SizeClass& size : SIZE_CLASSES) {
        if (employeeCount > size.mostEmployees) continue;
        corporateSizeName = size.name;
        employeeUpkeep = employeeCount * size.yearlySalary;
        return;
    }
}

void Company::GenerateIcon() { iconPath = "c" + std::to_string(RandomRangeInclusive(1, ICON_COUNT)); }

void Company::initCeoStuff(std::string newCeoName) {
    employeeCount = RandomRangeInclusive(STAFF_TAKEN_OVER);
    yearStartValue = value = employeeCount * FUNDS_PER_EMPLOYEE;
    ceoName = std::move(newCeoName);
    boardApproval = 2;
    CalcConsumers();
    GenCorporateSize();
}

void Company::CalcConsumers() {
    const double staff = employeeCount + RandomRange(0, 3);
    consumers = staff * RandomRange(30, 45);
}

double Company::CalculateEmployeeChange(bool isDownSize) const {
    const double change = employeeCount < SMALL_STAFF
                              ? RandomRangeInclusive(SMALL_STAFF_CHANGE)
                              : std::ceil(RandomRange(SHARE_OF_STAFF_CHANGED.min * employeeCount,
                                                      SHARE_OF_STAFF_CHANGED.max * employeeCount));
    return isDownSize ? std::min(change, employeeCount - 1) : change;
}

double Company::CalcMostMoved(bool isDownSize) const {
    const double most =
        employeeCount < SMALL_STAFF ? SMALL_STAFF_CHANGE.max : std::ceil(SHARE_OF_STAFF_CHANGED.max * employeeCount);
    return isDownSize ? std::min(most, employeeCount - 1) : most;
}

void Company::EmployeeChange(double employeeChange) {
    employeeCount = std::max(1.0, Round(employeeCount + employeeChange));
    CalcConsumers();
    GenCorporateSize();
}

double Company::CalculateAvailableUnits() const { return employeeCount * UNITS_PER_EMPLOYEE; }

double Company::CollectDividends() {
    if (dividendThisYear || value <= 0) return 0;
    const double dividend = GetDividendValue();
    value -= SHARE_OF_DIVIDEND_FROM_FUNDS * dividend;
    dividendThisYear = true;
    return dividend;
}

void Company::YearReset() {
    developedProductThisYear = dividendThisYear = investedThisYear = false;
    hiredYearCount = downsizedYearCount = 0;
    yearStartValue = value;
}

void Company::BeginAnew() {
    YearReset();
    numYearsInDebt = 0;
    for (CompanyProduct& product : products) product.YearReset();
}

void CompanyProduct::CalculateTier(int popularity) {
    tier = HandleRoll(popularity * 0.6) ? GREAT : HandleRoll(popularity * 0.8) ? 1 : 0;
}

int CompanyProduct::CalculateHypeGain() const { return std::min(DrawByTier(HYPE_GAINS, tier), MAX_HYPE - hype); }

int CompanyProduct::CalculateHypeDecay() const { return didHype ? 0 : DrawByTier(HYPE_DECAYS, tier); }

void CompanyProduct::HypeChange(int hypeChange) {
    hype = std::clamp(hype + hypeChange, 0, MAX_HYPE);
    if (hypeChange > 0) AchievementManager::UpdateAchievement(AchievementUtils::PRODUCT_HYPE, hype, false);
}

double CompanyProduct::CalculateStockSold() {
    const double sold = std::min(Round(stock * (hype * 0.5 + RandomRangeInclusive(SURE_SALES_PCT)) / 100), stock);
    HypeChange(RandomRangeInclusive(HYPE_OF_SALE));
    return sold;
}

std::string CompanyProduct::GetHypeString() const {
    constexpr std::pair<int, const char*> SAYINGS[] = {
        {75, "Hype has spread across the globe. People can't wait for {0} to start selling!"},
        {60, "Hype is growing rapidly with mentions of {0} in popular videos on {1}."},
        {30, "Hype is growing steadily for {0}, spreading all over Twotter and Readdit."},
        {15, "Hype is spreading for {0} among friend groups and small communities online."},
    };
    for (const auto& [least, saying] : SAYINGS)
        if (hype >= least) return fmt::format(fmt::runtime(saying), Bold(name), TUBER_SERVICE_NAME);
    return "The local community has taken notice of " + Bold(name) + ".";
}

std::string CompanyProduct::GetStockSoldString(double stockSold) const {
    if (stockSold <= 0) return "The product <b>didn't sell at all</b>... maybe some <b>hype</b> would help.";
    constexpr std::pair<double, const char*> SAYINGS[] = {
        {20, "The product had very <b>few</b> sales in general..."},
        {50, "The product sold <b>decently well</b>."},
        {60, "The product sold <b>well</b>. Video creators started covering the product."},
        {98, "<b>Most</b> of the stock was sold, and the reviews are outstanding!"},
    };
    for (const auto& [below, saying] : SAYINGS)
        if (stockSold / stock * 100 < below) return saying;
    return "It was <b>sold out</b>, with people still in line.";
}
