/*
 * Tests the random helpers by drawing many times and looking at what came up. Shares counts how
 * often each result appears, and Outcomes keeps only the results, in ascending order. An Outcomes
 * check thus fails both when a forbidden result appears and when an expected one never does.
 * Checks of shares allow a small deviation, while bad arguments and empty lists are tested with
 * single calls.
 */
#include "support/GameTest.h"
#include "util/Chance.h"
#include "util/ZtUtils.h"

#include <climits>
#include <map>
#include <set>

using namespace ZtUtils;
using testing::ElementsAre;
using testing::UnorderedElementsAre;

namespace {

struct Rolls : EngineTest {};

constexpr int DRAWS = 20000;

// How often each result came up, as a share of all draws.
template <class Draw> auto Shares(Draw draw) {
    std::map<decltype(draw()), double> shares;
    for (int i = 0; i < DRAWS; i++) shares[draw()] += 1.0 / DRAWS;
    return shares;
}

template <class Draw> auto Outcomes(Draw draw) { return GetKeys(Shares(draw)); }

}  // namespace

TEST_F(Rolls, WholeNumbersKeepToTheirEnds) {
    EXPECT_THAT(Outcomes([] { return RandomRange(-1, 2); }), ElementsAre(-1, 0, 1));
    // The inclusive form accepts its ends in either order, while RandomRange below throws for 6
    // and 5.
    EXPECT_THAT(Outcomes([] { return RandomRangeInclusive(5, 3); }), ElementsAre(3, 4, 5));
    EXPECT_THAT(Outcomes([] { return RandomRangeInclusive(INT_MAX - 1, INT_MAX); }), ElementsAre(INT_MAX - 1, INT_MAX));
    // This range has 2^32 values, more than an int can count.
    EXPECT_NEAR(Shares([] { return RandomRangeInclusive(INT_MIN, INT_MAX) < 0; })[true], 0.5, 0.02);
    EXPECT_EQ(RandomRange(5, 5), 5);
    EXPECT_THROW(RandomRange(6, 5), std::invalid_argument);
}

TEST_F(Rolls, RealNumbersFillTheirRange) {
    // A floor of 4 would need a draw of exactly 4.0.
    EXPECT_THAT(Outcomes([] { return FloorToInt(RandomRangeInclusive(4.0, 1.0)); }), ElementsAre(1, 2, 3));
    EXPECT_THAT(Outcomes([] { return FloorToInt(RandomPercentSymmetrical(200, 10) / 10); }),
                ElementsAre(18, 19, 20, 21));
}

TEST_F(Rolls, AWholeChanceOfAHundredCanFailAndARealOneCannot) {
    // There are 101 equally likely results and 100 of them succeed, so it takes a chance of 101 to
    // be certain.
    EXPECT_NEAR(Shares([] { return HandleWholeRoll(100); })[false], 1.0 / 101, 0.004);
    EXPECT_NEAR(Shares([] { return HandleRoll(12.5); })[true], 0.125, 0.015);
    EXPECT_THAT(Outcomes([] { return HandleWholeRoll(101) && HandleRoll(100.0); }), ElementsAre(true));
    EXPECT_THAT(Outcomes([] { return HandleWholeRoll(0) || HandleRoll(0.0); }), ElementsAre(false));
}

TEST_F(Rolls, WeightsDecideAChoice) {
    // Weights of 0 or less are never chosen and don't count in the sum, so 4 gets 1 / (1 + 3). An
    // empty list gives 0, but a list without a positive weight throws.
    auto shares = Shares([] { return HandleWeightedChance({{7, -5}, {4, 1}, {8, 0}, {9, 3}}); });
    EXPECT_THAT(GetKeys(shares), ElementsAre(4, 9));
    EXPECT_NEAR(shares[4], 0.25, 0.02);
    EXPECT_EQ(HandleWeightedChance({}), 0);
    EXPECT_THROW(HandleWeightedChance({{4, 0}, {5, -1}}), std::out_of_range);
}

TEST_F(Rolls, TheBellWidensWithItsRange) {
    // About 68 percent of a normal distribution lies within one deviation, so a range of 1000 has
    // a deviation near 145.
    const auto isWithinOneDeviation = [] { return std::abs(RandomRangeStdDevDynamic(0, 1000) - 500) < 145; };
    EXPECT_NEAR(Shares(isWithinOneDeviation)[true], 0.68, 0.02);
    EXPECT_THAT(Outcomes([] { return RandomRangeStdDevDynamic(IntRange{3, 4}); }), ElementsAre(3, 4));
    EXPECT_EQ(RandomRangeStdDevDynamic(10, 10), 10);
}

TEST_F(Rolls, EveryOrderOfAShuffleIsAsLikely) {
    const auto shares = Shares([] { return ShuffleListAndGetAsNew(std::vector{1, 2, 3}); });
    EXPECT_EQ(shares.size(), 6u);
    // The tolerance is narrow enough to catch a shuffle that swaps each place with any place: its
    // shares would be 4/27 and 5/27, off by 0.0185.
    for (const auto& [order, share] : shares) EXPECT_NEAR(share, 1.0 / 6, 0.013);
}

TEST_F(Rolls, TheSameSeedRollsTheSame) {
    // The comma makes sure that the seed is set before the list is drawn.
    const auto roll = [](uint64_t seed) { return Chance::Seed(seed), RandomRangeList(0, 50, 10); };
    EXPECT_EQ(roll(7), roll(7));
    EXPECT_NE(roll(7), roll(8));
}

TEST_F(Rolls, PicksFromShortAndEmptyLists) {
    const std::vector<std::string> none, three{"a", "b", "c"};
    EXPECT_EQ(GetRandomFromList(none), "");
    EXPECT_THAT(GetRandomFromList(three, 3), UnorderedElementsAre("a", "b", "c"));
    // Asking for too many throws here, whereas GetRandomElementsFromList gives what there is, and
    // nothing for -1.
    EXPECT_THROW(GetRandomFromList(three, 4), std::invalid_argument);
    EXPECT_THAT(GetRandomElementsFromList(three, 9), UnorderedElementsAre("a", "b", "c"));
    EXPECT_EQ(GetRandomElementsFromList(three, -1), none);
    EXPECT_EQ(GetRandomItems(three, 3), three);
    EXPECT_EQ(GetRandomItems(three, 2).size(), 2u);
    EXPECT_THROW(GetRandomItems(three, 0), std::invalid_argument);
    // The numbers are 5 and the two after it, so a wish for 9 gets just those 3.
    EXPECT_THAT(RandomRangeList(5, 3, 9), UnorderedElementsAre(5, 6, 7));

    struct Somebody {
        bool isDead;
    } dead{true}, alive{false};
    EXPECT_THAT(Outcomes([&] { return GetRandomAlivePerson(std::vector{&dead, &alive}); }), ElementsAre(&alive));
    EXPECT_EQ(GetRandomAlivePerson(std::vector{&dead}), nullptr);
}

TEST_F(Rolls, PicksFromMaps) {
    using Map = OrderedMap<int, char>;
    const Map two{{1, 'a'}, {2, 'b'}}, one{{1, 'a'}};
    EXPECT_THAT(Outcomes([&] { return RandomKeyFromDict(two); }), ElementsAre(1, 2));
    // The 1 leaves out the first entry. Only 'b' remains here, and a map of one entry has nothing
    // left to give.
    EXPECT_THAT(Outcomes([&] { return GetRandomKeyValuePair(two, 1).second; }), ElementsAre('b'));
    EXPECT_THAT(GetRandomKeysFromDict(two, 5), UnorderedElementsAre(1, 2));
    EXPECT_THROW(GetRandomKeyValuePair(one, 1), std::invalid_argument);
    EXPECT_THROW(RandomKeyFromDict(Map()), std::out_of_range);
}
