/*
 * Tests the map that keeps its entries in the order they were added. A long random run does the
 * same steps on the map and on a plain vector of pairs, and compares lookups, positions and
 * contents at each step. The other tests cover duplicate keys, moved-from maps and values that
 * contain maps themselves.
 */
#include "util/OrderedMap.h"

#include "util/ZtUtils/Rolls.h"

#include <gmock/gmock.h>

namespace {

// A record may hold a map of itself.
struct Branch {
    // Branch is still incomplete here, so OrderedMap has to accept a value type whose size isn't
    // known yet.
    OrderedMap<int, Branch> branches;
};

TEST(OrderedMap, AnswersLikeAPlainListWhateverIsAddedAndErased) {
    OrderedMap<int, int> map;
    std::vector<std::pair<int, int>> list;
    for (int step = 0; step < 4000; step++) {
        // The keys' last bits are all ones, so they crowd at the end of the index. The map grows and shrinks in turns.
        const int key = ZtUtils::RandomRange(0, 60) * 64 - 1;
        const auto place = std::ranges::find(list, key, &std::pair<int, int>::first);
        const bool isThere = place != list.end();
        ASSERT_EQ(map.contains(key), isThere);
        ASSERT_EQ(map.find(key) - map.begin(), place - list.begin());
        // Blocks of 500 steps take turns: 80 percent additions, then 20 percent.
        if (ZtUtils::RandomRange(0, 100) < (step / 500 % 2 ? 20 : 80)) {
            // A key that is there keeps its old value and place, so the list stays as it is.
            ASSERT_EQ(map.try_emplace(key, step).second, !isThere);
            if (!isThere) list.emplace_back(key, step);
        } else {
            ASSERT_EQ(map.erase(key), isThere);
            if (isThere) list.erase(place);
        }
        // Steps 400, 1400, 2400 and 3400 fall in growing blocks, so the emptied map is filled
        // again at once.
        if (step % 1000 == 400) map.clear(), list.clear();
        ASSERT_THAT(map, testing::ElementsAreArray(list));
    }
}

TEST(OrderedMap, GivesValuesToChangeAndKeysToRead) {
    // The second "b" is ignored: 1 stays, and the 10 added below makes 11.
    OrderedMap<std::string, int> map = {{"b", 1}, {"a", 2}, {"b", 3}};
    map["a"]++;
    map.at("b") += 10;
    EXPECT_EQ(map["c"], 0);
    EXPECT_THAT(map, testing::ElementsAre(testing::Pair("b", 11), testing::Pair("a", 3), testing::Pair("c", 0)));
    EXPECT_THROW(map.at("d"), std::out_of_range);
    static_assert(std::is_const_v<std::remove_reference_t<decltype(*map.begin())>>);

    EXPECT_EQ(std::exchange(map, {}).size(), 3);
    EXPECT_FALSE(map.contains("a"));
    EXPECT_EQ(std::to_address(map.begin()), nullptr) << "An empty map costs no memory.";
}

TEST(OrderedMap, HoldsRecordsThatHoldSuchMaps) {
    Branch tree;
    tree.branches[1].branches[2];
    const Branch copy = tree;
    tree.branches.clear();
    EXPECT_TRUE(copy.branches.at(1).branches.contains(2));
}

}  // namespace
