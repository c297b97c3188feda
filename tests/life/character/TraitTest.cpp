/*
 * Checks how trait experience turns into levels, progress and points to spend, and how sport
 * skills start out and are raised. TraitUtils works on the experience in Life().GetTraits() and on
 * the points in the player's OtherSkills. The two are stored apart, so tests that set experience
 * by hand either set up the points as well or compare them with the count before.
 */
#include "careers/sports/modifiers/SportModifier.h"
#include "life/LifeFixture.h"
#include "life/character/OtherSkills.h"
#include "life/character/traits/TraitUtils.h"
#include "progression/achievements/AchievementManager.h"
#include "ui/modal/ListModalData.h"

using namespace testing;
using namespace TraitUtils;
using enum Trait;

namespace {

struct Traits : LifeFixture {
    static int Points(Trait trait) { return Life().SafeGetOtherSkills().GetAvailablePointsForTrait(trait); }
};

TEST_F(Traits, ExperienceBecomesLevelsAndProgress) {
    const struct {
        double experience;
        int level;
        const char* progress;
    } cases[] = {{0, 1, "0/172"},  {171.4, 1, "171/172"}, {171.5, 2, "0/66"},      {200, 2, "28/66"},
                 {237, 3, "0/90"}, {3125, 11, "0/1,187"}, {1220703124, 50, "Max"}, {1e300, 50, "Max"}};
    // Progress counts from the start of the current level: level 2 runs from 172 to 238 in rounded
    // figures, so 200 reads 28 of 66. Huge values stop at level 50.
    for (const auto& row : cases) {
        EXPECT_EQ(GetTraitLevel(row.experience), row.level) << row.experience;
        EXPECT_EQ(GetTraitProgressString(row.experience), row.progress);
    }
    EXPECT_EQ(GetTraitProgressPct(205), 50);
    // The experience is averaged before the level is taken: 0 and 6250 give 3125, which is level
    // 11.
    EXPECT_EQ(GetAvgTraitLevel({{ACCURACY, 0}, {STRENGTH, 6250}}), 11);
}

TEST_F(Traits, ThePlayerStartsWithAPointForEachLevel) {
    for (const Trait trait : ALL_TRAITS) {
        EXPECT_THAT(Life().GetTraits().at(trait), AllOf(Ge(120.4), Le(309.4)));
        EXPECT_EQ(Points(trait), GetPlayerTraitLevel(trait));
    }
    EXPECT_THAT(Life().SafeGetOtherSkills().sportSkillMap, AllOf(SizeIs(32), Each(Pair(_, 0))));
    EXPECT_THAT(Life().SafeGetOtherSkills().musicSkillExpDict, AllOf(SizeIs(15), Each(Pair(_, 0))));
}

TEST_F(Traits, ABeginnerHasLevelsInTheirSportAlone) {
    OtherSkills skills;
    skills.InitSportSkillsMap(SportType::MMA);
    // Relies on the MMA skills lying side by side in the enum, from BOXING to WRESTLING.
    for (const auto& [skill, level] : skills.GetSportSkillsMap())
        EXPECT_EQ(level > 0, skill >= SportSkillType::BOXING && skill <= SportSkillType::WRESTLING);
}

TEST_F(Traits, AGiftAddsToTheSkillThatWasTrained) {
    OtherSkills skills;
    skills.SetSportSkillLevel(SportSkillType::JUDO, 5);
    skills.GetSportModifiers(SportType::MMA)[SportModifierType::PASSER] =
        std::make_shared<SportSkillModifier>(SportModifierType::PASSER, SportSkillType::JUDO, 3);
    EXPECT_EQ(skills.GetEffectiveSportSkillsMap()[SportSkillType::JUDO], 8);
}

TEST_F(Traits, ALevelUpGivesPointsAndABonusForEveryFifth) {
    Life().GetTraits()[STRENGTH] = 200;
    const int before = Points(STRENGTH);
    EXPECT_FALSE(GainTraitExp(STRENGTH, 1));
    EXPECT_TRUE(GainTraitExp(STRENGTH, 10000));
    // From level 2 the gain leads to level 14: 12 points for the levels and 2 more for passing 5
    // and 10.
    EXPECT_EQ(Points(STRENGTH), before + 14);
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::TRAIT_LEVELS), 1);
    EXPECT_THAT(DialogTexts(),
                ElementsAre(EndsWith("12 Strength trait points gained from level up\nYou've gained 2 extra points")));
}

TEST_F(Traits, ASaveWithoutPointsGetsEachOnce) {
    Life().GetTraits()[AGILITY] = 400;
    Life().SafeGetOtherSkills().SetAvailablePointsMap({});
    // 500 is level 5, so the full count is 5 points and 1 extra for the fifth level. More than 6
    // would mean that something was paid twice.
    GainTraitExp(AGILITY, 100, false);
    EXPECT_EQ(Points(AGILITY), 6);
}

TEST_F(Traits, SeveralGainsShareOneDialog) {
    Life().GetTraits()[AGILITY] = Life().GetTraits()[REACTION] = Life().GetTraits()[ACCURACY] = 400;
    // Brings the points in line with the experience just set, 4 for each trait at 400. The two
    // that reach level 5 then get 2 more.
    Life().SafeGetOtherSkills().InitTraitPointsMap();
    GainMultiTraitExp({{ACCURACY, 1}});
    EXPECT_THAT(DialogTexts(), IsEmpty());
    GainMultiTraitExp({{AGILITY, 100}, {REACTION, 100}, {ACCURACY, 1}});
    EXPECT_THAT(DialogTexts(), ElementsAre(StartsWith("Level Up: Your traits have leveled up!")));
    EXPECT_THAT((std::vector{Points(AGILITY), Points(REACTION), Points(ACCURACY)}), ElementsAre(6, 6, 4));
}

TEST_F(Traits, ThePreviewLeavesOutWhatCannotGrow) {
    // Reaction is already at the top level and accuracy would gain nothing, so agility alone is
    // left.
    Life().GetTraits()[AGILITY] = 200, Life().GetTraits()[REACTION] = 2e9;
    EXPECT_THAT(GenTraitsGainDataList({{REACTION, 5}, {AGILITY, 7}, {ACCURACY, 0}}),
                ElementsAre(FieldsAre("Agility", "trait_agility", 28, 66, 7)));
}

}  // namespace
