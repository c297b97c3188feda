/*
 * Checks how experience becomes levels, how levels fall into tiers, and which effect of a list
 * applies at a given level. Coach supplies the level arithmetic and records what the level-up hook
 * receives, so a test feeds experience in and reads the reported changes back. Effect gives the
 * list entries whose requirements are compared with a level.
 */
#include "util/Levels.h"

#include "support/GameTest.h"

namespace {

// A level for each 120 points, up to 60.
struct Coach : TieredLevelupable {
    Coach() {
        maxLevel = 60;
        // Neighbouring tiers share a bound, 25 and 50, so the lookup has to give it to just one of
        // them.
        tierStaticData = {{7, {"Helper", {1, 25}}}, {9, {"Master", {50, 60}}}, {8, {"Trainer", {25, 50}}}};
    }
    int GetLevel(double withExp) const override { return std::min(maxLevel, 1 + int(withExp / 120)); }
    double GetExpForLevel(int level) const override { return level * 120; }
    void HandleTieredLevelupableLevelUp(int prevLevel, int currLevel, int prevTier, int currTier) override {
        changes.push_back({prevLevel, currLevel, prevTier, currTier});
    }
    std::vector<std::array<int, 4>> changes;
};

struct Effect : LevelData {
    Effect(double requirement, std::string name) {
        requirementValue = requirement;
        title = std::move(name);
    }
    std::string GetDesc() const override { return title + "!"; }
};

TEST(Levels, EachChangeOfLevelIsToldOnce) {
    Coach coach;
    // The sums are 100, 275 and 75, which are levels 1, 3 and 1. The first gain reports nothing,
    // and the jump past level 2 is a single report.
    for (double gain : {100, 175, -200}) coach.GainExp(gain);
    EXPECT_EQ(coach.changes, (std::vector<std::array<int, 4>>{{1, 3, -1, 7}, {3, 1, 7, -1}}));
}

TEST(Levels, ProgressCountsWithinTheLevel) {
    Coach coach;
    // Level 3 begins at 240, so 30.5 of 120 points are done: 25.4 percent, with the text cut to
    // 30.
    coach.exp = 270.5;
    EXPECT_EQ(coach.GetCurrLevelExpProgressText(), "30/120");
    EXPECT_NEAR(coach.GetLevelProgressPCT(), 25.4, 0.1);
    coach.exp = 1e6;
    EXPECT_EQ(coach.GetLevelProgressPCT(), 100);
    EXPECT_EQ(Levelupable().GetLevelProgressPCT(), 0);
}

TEST(Levels, ATierBeginsAboveItsMinimum) {
    const Coach coach;
    for (const auto& [level, tier] : {std::pair{1, -1}, {2, 7}, {25, 7}, {26, 8}, {50, 8}, {51, 9}})
        EXPECT_EQ(coach.GetTier(level), tier) << level;
    // At level 1 the tier is -1, yet the title falls back to the first tier's.
    EXPECT_EQ(coach.GetCurrentTierTitle(), "Helper");
    EXPECT_FALSE(coach.MeetsTierRequirement(7));
    EXPECT_FALSE(coach.MeetsTierRequirement(1234));
}

TEST(Levels, TheLastEffectThatIsMetCounts) {
    LeveledEffectsList effects;
    // At 20 both Gym and Mat are met, and Mat stands later. Sorting puts Gym behind Mat, so the
    // answer changes. A requirement of -1 is not met even by -1.
    for (const Effect& effect : {Effect{20, "Gym"}, {-1, "Never"}, {10, "Mat"}, {30, "Spa"}})
        effects.list.push_back(std::make_shared<Effect>(effect));
    EXPECT_EQ(effects.GetTopQualifiedTierTitle(20), "Mat <b>II</b>");
    effects.GetSortedList();
    EXPECT_EQ(effects.GetTopQualifiedTierDesc(20), "Gym!");
    EXPECT_EQ(effects.GetTopQualifiedTierTitle(5), "");
    EXPECT_EQ(effects.GetTopQualifiedTierDesc(-1), "");
}

}  // namespace
