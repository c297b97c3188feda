/*
 * Checks how changes to stats and money are kept in bounds, told to the player and shown on the
 * stats panel, and what follows from them, such as a warning or death. The tests write starting
 * figures straight into the life, then go through StatChange, MoneyChange or the stats manager.
 * Results are read from the life, the diary, the dialogs or the sliders. StatChange remembers
 * changes until they are told, so the order of changing, reading and printing matters.
 */
#include "core/GameController.h"
#include "core/actions/MoneyChange.h"
#include "core/stats/PlayerStatsManager.h"
#include "core/stats/PlayerStatsPanel.h"
#include "core/stats/StatChange.h"
#include "life/activities/work/Job.h"
#include "support/LifeTest.h"
#include "ui/Theme.h"

namespace {

using testing::HasSubstr;
using Stats = LifeTest;

TEST_F(Stats, StayInTheirRangeAndRememberWhatWasAsked) {
    // Karma runs from -50 to 50, the others from 0 to 100. The text gives the change asked for,
    // not the one that fitted: 3 - 10 ends at 0 but tells -10. A stat already at its limit tells
    // nothing. Adding INT_MAX to 90 does not fit in an int, so the sum must be bounded without
    // overflowing.
    const struct {
        Stat stat;
        int before, change, after;
        const char* told;
    } CASES[] = {
        {Stat::happiness, 50, 4, 54, "Happiness: +4 "}, {Stat::happiness, 100, 5, 100, ""},
        {Stat::charisma, 3, -10, 0, "Charisma: -10 "},  {Stat::karma, -45, -20, -50, "Karma: -20 "},
        {Stat::karma, 45, 20, 50, "Karma: +20 "},       {Stat::health, 90, INT_MAX, 100, "Health: +2,147,483,647 "},
    };
    for (const auto& [stat, before, change, after, told] : CASES) {
        Life().stats[stat] = before;
        StatChange::ChangeStat(stat, change);
        EXPECT_EQ(Life().stats[stat], after) << told;
        // Reading with true must also forget the change, or the second happiness row would still
        // find the +4 of the first.
        EXPECT_EQ(ui::PlainText(StatChange::GetStatChangeString(true)), told);
    }
}

TEST_F(Stats, ArePrintedOnceWithTheLastChangeOfEach) {
    Life().stats[Stat::charisma] = 50;
    StatChange::ChangeStat(Stat::charisma, 3);
    StatChange::ChangeStat(Stat::karma, 1);
    StatChange::ChangeStat(Stat::charisma, -2);
    // Charisma went +3 and then -2, and only the -2 is told, though the stat itself ends at 51.
    // This read leaves the changes in place for the print below.
    EXPECT_THAT(StatChange::GetStatChangeString(), HasSubstr(ThemeManager::instance->negRedColorHex + ">-2<"));
    StatChange::PrintStatChanges();
    // The second print must add nothing, which is why the expected ending includes the full stop
    // before the single line of stats.
    StatChange::PrintStatChanges();
    EXPECT_THAT(Diary(), testing::EndsWith(".\nCharisma: -2 Karma: +1 \n"));
}

TEST_F(Stats, LowHealthWarnsOnceUntilAnotherLifeIsShown) {
    // Answers the dialogs before returning, so that a warning left open cannot be counted by the
    // next call.
    const auto warns = [&](int change) {
        StatChange::ChangeStat(Stat::health, change);
        engine::Settle();
        const bool warned = player.Reads().find("Every year at a gym helps") != std::string::npos;
        player.AnswerAll();
        return warned;
    };
    SetAge(30);
    Life().stats[Stat::health] = 40;
    // Health goes from 40 to 16 without a warning, to 15 with one, and to 10 in silence. After the
    // reset, 9 warns again although the life is the same.
    EXPECT_FALSE(warns(-24));
    EXPECT_TRUE(warns(-1));
    EXPECT_FALSE(warns(-5));
    GameController::instance->ResetGameUIState();
    EXPECT_TRUE(warns(-1));
}

TEST_F(Stats, MoneyIsRoundedToCentsAndStaysFinite) {
    constexpr double MOST = std::numeric_limits<double>::max();
    // The sum 10.125 lies exactly between two cents and must become 10.12. Doubling the largest
    // double would give infinity, so the result stays at that limit, on the negative side too.
    const double CASES[][3] = {{10, 0.125, 10.12}, {10, -25, -15}, {MOST, MOST, MOST}, {-MOST, -MOST, -MOST}};
    for (const auto& [before, change, after] : CASES) {
        Life().money = before;
        MoneyChange::ChangeMoney(change);
        EXPECT_EQ(Life().money, after);
    }
    Life().money = -5;
    // A change that is not a number is reported once and leaves the money as it was.
    MoneyChange::ChangeMoney(std::nan(""));
    EXPECT_EQ(Life().money, -5);
    EXPECT_EQ(Errors::TakeReported().size(), 1u);
    // Something that costs nothing is affordable even in debt, here at -5.
    EXPECT_TRUE(MoneyChange::HasEnoughMoney(0));
    EXPECT_FALSE(MoneyChange::HasEnoughMoney(0.01));
}

TEST_F(Stats, TheStripAndTheOpenCardFollowTheLife) {
    PlayerStatsPanel& panel = *PlayerStatsManager::instance->playerStatsPanel;
    panel.panelMin.minPanelBtn.Click();
    EXPECT_EQ(&player.Front(), panel.panelMax.get());
    EXPECT_FALSE(panel.panelMax->viewTraitsBtn.IsInteractable());

    Life().stats[Stat::health] = 130;
    Life().stats[Stat::karma] = -70;
    Life().money = 1500;
    // The figures above were written past their limits. By the time the age is set, the life and
    // both views must show them pulled back: 130 to 100 and -70 to -50.
    SetAge(4);
    EXPECT_EQ(Life().stats[Stat::health], 100);
    EXPECT_EQ(panel.panelMin.healthSlider.Get(), 100);
    EXPECT_EQ(panel.panelMax->karmaSliderMax.Get(), -50);
    EXPECT_EQ(ui::PlainText(panel.panelMin.moneyText.Get()), "$1,500");
    EXPECT_TRUE(panel.panelMax->viewTraitsBtn.IsInteractable());
    EXPECT_FALSE(panel.panelMax->fameCard.socialMediaBtn.IsInteractable());

    const PlayerStatsPanelMin& strip = panel.panelMin;
    const PlayerStatsPanelMax& card = *panel.panelMax;
    // The pairs hold references to the sliders, so the loop after the update reads their new
    // values.
    const std::pair<Stat, const ui::Slider&> SLIDERS[] = {
        {Stat::health, strip.healthSlider},         {Stat::happiness, strip.happinessSlider},
        {Stat::appearance, strip.appearanceSlider}, {Stat::health, card.healthSliderMax},
        {Stat::happiness, card.happinessSliderMax}, {Stat::appearance, card.appearanceSliderMax},
        {Stat::charisma, card.charismaSliderMax},   {Stat::intelligence, card.intelligenceSliderMax},
        {Stat::karma, card.karmaSliderMax}};
    // Figures 30 to 38 are handed out in order. Health, happiness and appearance come twice and
    // keep the later ones, 33 to 35. Each stat ends with a figure of its own, so a slider wired to
    // the wrong stat is noticed.
    for (int figure = 30; const auto& [stat, slider] : SLIDERS) Life().stats[stat] = figure++;
    PlayerStatsManager::instance->UpdatePlayerStats();
    for (const auto& [stat, slider] : SLIDERS) EXPECT_EQ(slider.Get(), Life().stats[stat]) << int(stat);

    GameController::instance->ResetGameUIState();
    EXPECT_FALSE(player.HasDialog());
}

TEST_F(Stats, ThePrisonersCardFitsASmallPhone) {
    constexpr int WIDTH = 360, HALF_A_BUTTON = 24;
    player.Window().Resize(WIDTH, 640);
    SetAge(30);
    Life().isJailed = true;
    PlayerStatsPanel& panel = *PlayerStatsManager::instance->playerStatsPanel;
    panel.panelMin.minPanelBtn.Click();
    // An x of 335 still fits, since 335 + 24 is 359; at 336 the button would touch the edge.
    EXPECT_LT(player.Window().PlaceOf(panel.panelMax->editPersonBtn).value().x + HALF_A_BUTTON, WIDTH);
    EXPECT_FALSE(panel.panelMax->hospitalBtn.IsInteractable());
    EXPECT_FALSE(panel.panelMax->injuredText.IsActive());
}

TEST_F(Stats, AYearOfGrowthIsOneParagraph) {
    SetAge(5);
    const double height = Life().GetBodyData().GetHeight();
    // The age is raised by hand because only the stats manager's part of the year is run here.
    Life().age++;
    PlayerStatsManager::instance->Advance();
    EXPECT_GT(Life().GetBodyData().GetHeight(), height);
    EXPECT_EQ(Life().newEventLog.back().eventLogDataList.size(), 2u);
    // The pattern allows a single line break between the two sentences, so a blank line or another
    // entry between them fails.
    EXPECT_THAT(Diary(), testing::ContainsRegex("Weight changed by[^\n]*\nHeight changed by"));

    // A grown adult gains no height, and a change of zero must not be written.
    SetAge(40);
    PlayerStatsManager::instance->Advance();
    EXPECT_THAT(Diary(), testing::Not(HasSubstr("+0 cm")));
}

TEST_F(Stats, HealthThatRunsOutEndsTheLifeOnce) {
    SetAge(30);
    StatChange::ChangeStat(Stat::health, -200);
    EXPECT_TRUE(Life().isDead);
    EXPECT_EQ(Life().stats[Stat::health], 0);
    EXPECT_THAT(ui::PlainText(Life().deathMsg), HasSubstr("unhealthy and died due to poor health."));

    const std::string diary = Diary();
    // A change after death must not tell the death again or add to the diary.
    StatChange::ChangeStat(Stat::health, -1);
    EXPECT_EQ(Diary(), diary);
}

TEST_F(Stats, TheTitleAndTheNameFitTheLife) {
    GameData& life = Life();
    const auto titleAt = [&](int age) { return SetAge(age), life.GetJobTitle(); };
    EXPECT_EQ(titleAt(6), "Student");
    EXPECT_EQ(titleAt(18), "Unemployed");
    life.currJob = std::make_shared<Job>(Job{.title = "Baker", .isPartTime = true});
    EXPECT_EQ(titleAt(16), "Part-Time Baker");
    // The job is still set here, but at 5 the age decides the title.
    EXPECT_EQ(titleAt(5), "Youth");

    life.firstName = "Émile";
    // The first letter takes two bytes in UTF-8, so the initial must be cut by character; cutting
    // by byte would leave broken text.
    EXPECT_EQ(life.GetFullName(true, true), "<b>É. Obi</b>");
}

}  // namespace
