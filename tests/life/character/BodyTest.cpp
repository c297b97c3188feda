/*
 * Checks how a body grows, ages, gets hurt and heals, and how the player is told about it.
 * BodyDataUtils changes the parts of an entity, where nullptr means the player, and the outcome
 * shows in return values, dialogs and diary lines. Random amounts are judged by the lowest and
 * highest of many draws. DialogTexts hands over the waiting dialogs and leaves none, so each call
 * tells only what happened since the last.
 */
#include "engine/Preferences.h"
#include "life/LifeFixture.h"
#include "life/character/avatar/AvatarData.h"
#include "life/character/body/BodyConditionContainer.h"
#include "life/character/body/BodyDataUtils.h"
#include "life/character/body/HeightWeightCard.h"
#include "life/people/family/Parent.h"
#include "ui/Theme.h"
#include "util/ZtUtils.h"

#include <regex>

using namespace testing;
using namespace BodyDataUtils;
using enum BodyPartType;

namespace {

struct Bodies : LifeFixture {
    static BodyPartData& Mine(BodyPartType type) { return GetEntityPartData(type, nullptr); }
};

TEST_F(Bodies, FollowTheCurvesOfTheirGenderAndBuild) {
    BodyData man(Gender::male, 30), woman(Gender::female, 30);
    man.heightType = HeightType::XL, woman.heightType = HeightType::SMALL;
    EXPECT_NEAR(CalcHeightForAge(man, 40), 185.8899, 1e-4);
    EXPECT_NEAR(CalcHeightForAge(woman, 19), 160.05556, 1e-4);
    EXPECT_NEAR(CalcWeightForAge(man, 60), 84.837, 1e-3);
    EXPECT_NEAR(CalcWeightForAge(woman, 20), 68.296, 1e-3);
    EXPECT_EQ(CalcWeightForAge(woman, 1, 9), 5.643);
}

TEST_F(Bodies, GrowRestAndShrinkOverALife) {
    BodyData body(Gender::male, 0);
    std::map<int, BodyData> at;
    for (int age = 1; age <= 120; age++) {
        body.HandleAnnualHeightChange(age), body.HandleAnnualWeightChange(age);
        at[age] = body;
    }
    EXPECT_NEAR(at[19].height, CalcHeightForAge(body, 19), 3);
    EXPECT_NEAR(at[25].height - at[24].height, 0.2, 0.005);
    EXPECT_EQ(at[59].height, at[25].height);
    EXPECT_LT(at[60].height, at[59].height);
    // The years 60 to 120 are 61 steps, so a total of 9.5 to 12.5 cm means about 0.16 to 0.2 cm
    // lost in each on average.
    EXPECT_THAT(at[59].height - body.height, AllOf(Ge(9.5), Lt(12.5)));
    EXPECT_EQ(body.weight, at[20].weight);
    // Age 40 lies in the resting years from 25 to 59, so the change is nothing, even though this
    // body has already been taken to 120.
    EXPECT_EQ(ui::PlainText(body.ChangeHeightAndGetString(40)), "Height changed by: +0 cm (0%)");
}

TEST_F(Bodies, AreMeasuredInThePlayersUnits) {
    BodyData body(Gender::male, 30);
    body.heightType = HeightType::MEDIUM, body.height = 175.26, body.weight = 70;
    HeightWeightCard card;
    const auto read = [&] {
        card.UpdateCard(body, 30);
        return fmt::format("{} | {} | {} | {}", card.heightText.Get(), card.avgHeightText.Get(), card.weightText.Get(),
                           card.avgWeightText.Get());
    };
    EXPECT_EQ(read(), "175.26 cm | Avg: 177.04 cm | 70 kg | Avg: 84.84 kg");
    engine::Preferences::SetInt(ZtUtils::PREF_UNITS, 1);
    // 175.26 cm is exactly 69 inches, or 5'9". The average of 177.04 cm is 69.7 inches and still
    // reads 5'9", as inches are cut off and not rounded.
    EXPECT_EQ(read(), "5'9\" | Avg: 5'9\" | 154.32 lb | Avg: 187.03 lb");
    EXPECT_EQ(ui::PlainText(GetHeightChangeString(-2.54, "Anna")), "Anna's Height: -1 in");
}

TEST_F(Bodies, OnlyAWeightFarOffCostsHealth) {
    const BodyData body(Gender::female, 30);
    const double expected = CalcWeightForAge(body, 30);
    // Both factors sit just beside a limit: slightly under one and a half times the expected
    // weight costs nothing, slightly under half of it costs 5 to 20 health.
    EXPECT_EQ(CalcWeightHealthDamage(body, expected * 1.499, 30), 0);
    EXPECT_THAT(SpanOf([&] { return CalcWeightHealthDamage(body, expected * 0.499, 30); }), Pair(-20, -5));
}

TEST_F(Bodies, OnlyAWornPartCanBeInjuredAndOnlyOnce) {
    // Fresh arms lose 90 health without being injured, even with the last argument at 100. The
    // next two hits are equal but for that argument: at 0 nothing happens, at 100 the worn arms
    // are injured.
    HandleEntityBodyChange(nullptr, {ARMS}, -90, true, 100);
    EXPECT_FALSE(Mine(ARMS).isInjured);
    EXPECT_THAT(Mine(ARMS).maxHealth, AllOf(Ge(104), Le(118)));
    HandleEntityBodyChange(nullptr, {ARMS}, -1, true, 0);
    EXPECT_THAT(DialogTexts(), IsEmpty());

    // Read only now, since the maximum is itself random. The loss has to be worked out from before
    // and after, because an injury takes a random 5 to 15 off it.
    const int maximum = Mine(ARMS).maxHealth;
    HandleEntityBodyChange(nullptr, {ARMS}, -1, true, 100);
    const int loss = maximum - Mine(ARMS).maxHealth;
    EXPECT_THAT(loss, AllOf(Ge(5), Le(15)));
    EXPECT_THAT(DialogTexts(),
                ElementsAre(AllOf(
                    StartsWith("Injured: You've sustained some injuries:\n\n"),
                    HasSubstr(fmt::format(" (Arm)\n\nVisit the hospital to recover!\nArms Max Health: -{}", loss)))));
    EXPECT_THAT(LastInDiary(), StartsWith("I've become injured: "));

    // An injured part cannot be injured again: its health stops at 0, but the maximum stays and no
    // dialog comes.
    HandleEntityBodyChange(nullptr, {ARMS}, -50, true, 100);
    EXPECT_EQ(Mine(ARMS).maxHealth, maximum - loss);
    EXPECT_EQ(Mine(ARMS).health, 0);
    EXPECT_THAT(DialogTexts(), IsEmpty());

    BodyPartHealthChange(Mine(ARMS), 1, true);
    EXPECT_FALSE(Mine(ARMS).isInjured);
    EXPECT_THAT(DialogTexts(), ElementsAre(StartsWith("Recovered: ")));
    EXPECT_EQ(LastInDiary(), "My injuries have healed: Arms.");
}

TEST_F(Bodies, WhatHappensToOthersStaysOutOfTheDiary) {
    const std::string diary = LastInDiary();
    Person& parent = *Life().parent1;
    HandleEntityBodyChange(&parent, {HEAD, LEGS}, -100, true, 100);
    EXPECT_EQ(parent.GetBodyData().GetInjuredBodyParts().size(), 2);
    EXPECT_FALSE(Life().GetBodyData().HasInjury());
    parent.OnAdvance();
    EXPECT_FALSE(parent.GetBodyData().HasInjury());
    // Two injured parts share one dialog, and the healing in OnAdvance adds none, so exactly one
    // is expected.
    EXPECT_THAT(DialogTexts(), ElementsAre(StartsWith("Injured: " + parent.GetFirstName() + " has sustained")));
    EXPECT_EQ(LastInDiary(), diary);
}

TEST_F(Bodies, DamageWeighsMoreFromFifty) {
    // The rows fit a factor of 1 + age / 100 from 50 on, cut towards zero: at 99 a hit of 10
    // becomes 19.9 and counts as 19. Healing is not scaled, as the second check shows.
    for (const auto& [age, dealt] : {std::pair(49, -10), {50, -15}, {99, -19}, {120, -22}}) {
        Life().age = age;
        EXPECT_EQ(HandleEntityBodyChange(nullptr, {FEET}, -10, false).at(FEET), dealt);
        EXPECT_EQ(HandleEntityBodyChange(nullptr, {FEET}, 10, false).at(FEET), 10);
    }
}

TEST_F(Bodies, AYearGivesBackLessToTheOldAndTheInjured) {
    EXPECT_EQ(HandleYearlyBodyRecovery(nullptr), "");
    const auto recovery = [](int age, bool isInjured) {
        Life().age = age;
        // Starting from 0 with room up to 300, the health afterwards equals the gain, and the
        // maximum does not cap it.
        Mine(LEGS) = {.bodyPartType = LEGS, .health = 0, .maxHealth = 300, .isInjured = isInjured};
        const std::string text = ui::PlainText(HandleYearlyBodyRecovery(nullptr));
        EXPECT_THAT(text,
                    HasSubstr(fmt::format("improved!\nLegs{}: +{}", isInjured ? " (Injured)" : "", Mine(LEGS).health)));
        EXPECT_EQ(text.ends_with("reduced recovery..."), isInjured);
        EXPECT_FALSE(Mine(LEGS).isInjured);
        return Mine(LEGS).health;
    };
    // The wide range gets loose limits because its ends, 63 and 122, may not come up in 300 draws.
    // The two narrow ranges must show both of their ends.
    EXPECT_THAT(SpanOf([&] { return recovery(1, false); }, 300), Pair(AllOf(Ge(63), Lt(75)), AllOf(Gt(110), Le(122))));
    EXPECT_THAT(SpanOf([&] { return recovery(90, false); }, 300), Pair(11, 18));
    EXPECT_THAT(SpanOf([&] { return recovery(1, true); }, 150), Pair(5, 14));
}

TEST_F(Bodies, AnAccidentHurtsOnePartWhateverTheSignAndSparesTheDead) {
    for (const int damage : {10, -10}) {
        // Gives the second round fresh parts, or the count of parts below 100 could include the
        // one hurt in the first.
        Life().GetBodyData().InitBodyPartMap();
        const std::string text = HandleRandomPlayerBodyDamage(damage, "Ouch.", true, true);
        EXPECT_THAT(ui::PlainText(text),
                    MatchesRegex("Ouch.\n\nYou have sustained an injury with .*\nHealth: -10\n.* Condition: -.*"));
        EXPECT_THAT(LastInDiary(), HasSubstr("I have sustained"));
        EXPECT_EQ(DialogTexts().size(), 1);
        EXPECT_EQ(std::ranges::count_if(ALL_BODY_PARTS, [](BodyPartType type) { return Mine(type).health < 100; }), 1);
    }
    Life().isDead = true;
    EXPECT_EQ(HandleRandomPlayerBodyDamage(10, "", true, true), "");
}

TEST_F(Bodies, AnInjuryHasTheArticleThatFits) {
    // Three mistakes are looked for: an article before a plural or biceps, "a" before a, e, i or
    // o, and a pelvis, knee or jaw without an article.
    const std::regex wrong(
        R"(with (an? [a-z -]*(eyes|ears|nails|fingers|biceps) |a [aeio]|(?!an? )[a-z -]*(pelvis|knee|jaw) ))");
    SetAge(30);
    for (int i = 0; i < 200; i++) {
        // Without this, 200 hits of 1 would use up a health of 100, and a dead player gets an
        // empty text, in which no mistake could be found.
        Life().stats[Stat::health] = 100;
        Life().InitBodyData();
        const std::string text = ui::PlainText(HandleRandomPlayerBodyDamage(1, "", false, false));
        EXPECT_FALSE(std::regex_search(text, wrong)) << text;
    }
}

TEST_F(Bodies, NobodyUnder18IsHurtWhereItIsRudeToSay) {
    for (const auto& [age, isNamed] : {std::pair(17, false), {18, true}}) {
        std::set<std::string> spots;
        for (int i = 0; i < 300; i++)
            for (const BodyPartType type : {BODY, ARMS}) spots.insert(GetRandomSpot(type, age));
        // At 17 both words must be missing; at 18 either of them will do.
        EXPECT_EQ(spots.contains("pelvis") || spots.contains("weenis"), isNamed);
    }
}

TEST_F(Bodies, InjuriesTakeAYearlyToll) {
    Life().stats[Stat::health] = 100;
    HandleBodyPartDmgHealthDmg();
    EXPECT_THAT(DialogTexts(), IsEmpty());

    for (const BodyPartType type : {HEAD, ARMS, LEGS}) Mine(type).isInjured = true;
    for (int year = 0; year < 3; year++) HandleBodyPartDmgHealthDmg();
    // At most 54 points may go, which comes to 6 for each of three parts in each of three years.
    EXPECT_THAT(Life().stats[Stat::health], AllOf(Ge(46), Lt(100)));
    EXPECT_THAT(DialogTexts(),
                Contains(StartsWith("Injury Damage: Your health takes a toll from your head, arm, and leg injuries")));
    EXPECT_THAT(LastInDiary(), StartsWith("My health takes a toll from my head"));
}

TEST_F(Bodies, ThePanelShowsThePartsAskedFor) {
    BodyData body;
    body.GetBodyPartData(LEGS) = {.bodyPartType = LEGS, .health = 6, .maxHealth = 120, .isInjured = true};
    BodyConditionContainer panel;
    panel.UpdateObj(body);
    EXPECT_EQ(panel.bodyPartSliders.Count(), 5);

    // The list decides both which parts are shown and their order, so the legs come first. Their 6
    // of 120 health is 5 percent on the slider.
    panel.UpdateObj(body, nullptr, {{LEGS, HEAD}});
    ASSERT_EQ(panel.bodyPartSliders.Count(), 2);
    const auto& legs = panel.bodyPartSliders.At<BodyStatSliderContainer>(0);
    EXPECT_EQ(ui::PlainText(legs.sliderLabel.Get() + " " + legs.sliderValue.Get() + legs.maxHealthText.Get()),
              "Legs 6/120");
    EXPECT_EQ(legs.slider.Get(), 5);
    EXPECT_TRUE(legs.injuredText.IsActive());
    EXPECT_FALSE(panel.bodyPartSliders.At<BodyStatSliderContainer>(1).injuredText.IsActive());
}

TEST_F(Bodies, PartsHaveTheirOwnersSkin) {
    Life().avatarData->bodyType = "black";
    BodyConditionContainer body;
    body.UpdateObj(Life().GetBodyData(), Life().avatarData.get());
    for (int i = 0; i < body.bodyPartSliders.Count(); i++)
        EXPECT_THAT(body.bodyPartSliders.At<BodyStatSliderContainer>(i).icon.Get(),
                    HasSubstr(Colors().bodyBlackColor.Hex().substr(0, 6)));
}

}  // namespace
