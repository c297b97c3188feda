// The world of sport that a life carries.
#include "careers/sports/tournaments/BigMatches.h"
#include "core/WorldData.h"
#include "save/SaveTest.h"

namespace {

using enum BigMatchType;
using testing::ElementsAre;
using testing::Pair;

using World = SaveTest;

TEST_F(World, AnEditionIsDrawnOnceAndCountsOnAfterARestart) {
    const int edition = Life().GetWorldData().GetBigMatchNumberCounter(WORLD_CUP);
    Life().GetWorldData().IncrementBigMatchNumberCounter(WORLD_CUP);
    // Nothing has read this counter yet in the test, so the increment itself must draw the
    // starting number. Counting up from zero would give 1 and fail the check below.
    Life().GetWorldData().IncrementBigMatchNumberCounter(LA_LIGA_FINAL);
    ASSERT_TRUE(Await(Saves().SaveNow()));
    ASSERT_TRUE(Restart());
    EXPECT_THAT(edition, testing::AllOf(testing::Ge(40), testing::Le(60)));
    EXPECT_EQ(Life().GetWorldData().GetBigMatchNumberCounter(WORLD_CUP), edition + 1);
    EXPECT_GT(Life().GetWorldData().GetBigMatchNumberCounter(LA_LIGA_FINAL), 50);
}

TEST_F(World, CyclesBeginAnewInTheirOrder) {
    WorldData world;
    world.GetBigMatchTrackers() = {{WORLD_CUP, 1}, {NBA_PLAYOFFS, 3}};
    // The reset has to zero the counts in place: emptying the list or sorting it anew would lose
    // the entries or their order.
    world.ResetBigMatchTrackers();
    EXPECT_THAT(world.GetBigMatchTrackers(), ElementsAre(Pair(WORLD_CUP, 0), Pair(NBA_PLAYOFFS, 0)));
}

}  // namespace
