/*
 * Pins down the number helpers, from bounded changes and percentages to slider scales and numbers
 * too large for a double, and then some helpers for ordered maps and lists. The bounded changes
 * alter their first argument in place and return the part that was applied, so both are compared.
 * The formulas share one table of results and expected values.
 */
#include "support/GameTest.h"
#include "util/BigNumber.h"
#include "util/ZtUtils.h"

#include <climits>

using namespace ZtUtils;
using testing::ElementsAre;
using testing::Pair;

TEST(Numbers, AChangeStopsAtItsBoundAndSaysHowFarItGot) {
    const struct {
        int value, change, after, applied;
    } cases[] = {{95, 10, 100, 5}, {5, -10, 0, -5}, {50, 7, 57, 7}, {50, INT_MAX, 100, 50}, {120, 0, 100, -20}};
    // The row is copied, so the helper can change value although the table is const. Adding
    // INT_MAX to 50 must not overflow, and a change of 0 still pulls 120 back to 100.
    for (auto [value, change, after, applied] : cases) {
        EXPECT_EQ(ChangeIntRespectMinMax(value, change, 0, 100), applied);
        EXPECT_EQ(value, after);
    }
    double money = 3;
    EXPECT_EQ(ChangeDoubleRespectMin(money, -5, 0), -3);
    EXPECT_EQ(money, 0);
}

TEST(Numbers, PercentagesGrowthAndScales) {
    // The gains are 100 times e to the 0.5, 164.87, cut to 164, while the decay keeps its
    // fraction. Halfway from 1 to 1000 is the square root of 1000, as the scale grows by ratio. An
    // adjusted 15.1 goes up to 16, which leads back to 60 and not to 51.
    const std::pair<double, double> cases[] = {
        {PercentageChange(3, 4, 100), 33.33},
        {PercentageChange(0, 5, 100), 100},
        {PercentageChange(0, 0, 100), -100},
        {PercentageDifference(50, 150, 100, false), -100},
        {PercentageDifference(50, 150, 100, true), 100},
        {PercentageDifference(0, -3, 100, true), -100},
        {MultFromPct(20, true), 0.8},
        {MultFromPct(-20, true), 0.8},
        {MultFromPct(20, false), 1.2},
        {RoundDown(-2.671, 2), -2.68},
        {RoundToInt(2.5), 2},
        {DoubleToInt(3e9), INT_MAX},
        {CalculateExponentialGains(100, 0.05, 10), 164},
        {CalculateExponentialDecay(100, 0.05, 10), 60.6531},
        {CalculateScaledSliderValue(1, 1000, 50), 31.6228},
        {CalculateScaledSliderValue(1, 1000, 100), 999.999},
        {CalculateScaledSliderValue(0, 1000, 0), 1.1052},
        {CalculateScaledSliderValue(0, -5, 50), 0},
        {GetSliderValueFromScaledValue(0, 500, CalculateScaledSliderValue(0, 500, 37)), 37},
        {GetAdjustedSliderValue(10, 20, 51), 16},
        {GetSliderValueFromAdjustedValue(10, 20, 16), 60},
    };
    // The reference matters: only the address of the row inside the table gives its index.
    for (const auto& row : cases) EXPECT_NEAR(row.first, row.second, 0.0001) << "in row " << &row - cases;
}

TEST(Numbers, BigNumbersReckonBeyondADouble) {
    // 2e400 is past the largest double, about 1.8e308. Adding 1 to it is too small to show.
    const BigNumber huge(2, 400);
    EXPECT_EQ((huge * 60).ToString(), "1.2e402");
    EXPECT_EQ((huge / BigNumber(4, 393)).ToString(), "5m");
    EXPECT_EQ((BigNumber(5, 3) + 7500 - 500).ToString(), "12k");
    EXPECT_EQ(BigNumber(1) + huge, huge);
    EXPECT_EQ(BigNumber(25, 2), 2500);
    EXPECT_GT(BigNumber(1, 3), 999);
}

TEST(Collections, MapsMergeInTheirOrder) {
    // Combine keeps the first map's value for 'b' and leaves that map as it was, so the sum below
    // is 2 + 3.
    OrderedMap<char, int> first{{'b', 2}}, second{{'a', 1}, {'b', 3}};
    EXPECT_THAT(Combine(first, second), ElementsAre(Pair('b', 2), Pair('a', 1)));
    AddDictionaryValues(first, second);
    EXPECT_FALSE(AddUnique(first, 'a', 9));
    EXPECT_THAT(first, ElementsAre(Pair('b', 5), Pair('a', 1)));
    EXPECT_EQ(GetValue(first, 'z', 7), 7);
}

TEST(Collections, AnElementCountsWhereItFirstStands) {
    std::vector<int> list{1, 2, 1}, none;
    // The 1 at the end doesn't count, because the search stops at the 1 in front.
    EXPECT_FALSE(isLastInList(list, 1));
    EXPECT_FALSE(isLastInList(none, 1));
    EXPECT_FALSE(AddUnique(list, 2));
    EXPECT_TRUE(AddUnique(list, 3));
    EXPECT_TRUE(isLastInList(list, 3));
    EXPECT_EQ(GetLastInList(none), 0);
}
