/*
 * Drives widgets as a player would, through a drawn window or by clicks and entries on their
 * fields, and checks what they report, show or keep. Several are set up again with new content,
 * because what they held before must not act a second time. Warnings from a look arrive among the
 * reported errors, and taking those empties the list, so each swipe sees only its own.
 */
#include "engine/Reader.h"
#include "support/GameTest.h"
#include "ui/AppScreen.h"
#include "ui/Theme.h"
#include "ui/widgets/ActionButtons.h"
#include "ui/widgets/Collapsibles.h"
#include "ui/widgets/LoadingSpinner.h"
#include "ui/widgets/LockedPanel.h"
#include "ui/widgets/Sliders.h"
#include "ui/widgets/Tags.h"

namespace {

using testing::HasSubstr;
using testing::Not;
using Widgets = GameTest;

TEST_F(Widgets, ASwipeIsToldOnceByItsMainDirection) {
    engine::Window& window = player.Window();
    window.ShowLook(R"(Item { Swiper {
        onSwipeLeft: console.warn("left"); onSwipeRight: console.warn("right")
        onSwipeUp: console.warn("up"); onSwipeDown: console.warn("down")
        onFellShort: console.warn("short")
    } })");
    // Offsets from the start, with y growing downwards. The longer side decides, so 90 by -300 is
    // up, while 110 by 110 gives only short.
    const struct {
        double x, y;
        const char* told;
    } cases[] = {{-200, 90, "left"}, {200, -90, "right"}, {90, -300, "up"}, {0, 300, "down"}, {110, 110, "short"}};
    for (const auto& [x, y, told] : cases) {
        window.Swipe({225, 450}, {225 + x, 450 + y});
        EXPECT_THAT(Errors::TakeReported(), testing::ElementsAre(told));
    }
}

TEST_F(Widgets, AnArrowThatLeadsNoFurtherKeepsItsPlaceAndTheKeyboard) {
    struct Pager : ui::Screen {
        ui::Button previousBtn{"Previous"}, nextBtn{"Next"};
        SCREEN(Pager, previousBtn, nextBtn)
    };
    const auto pager = std::make_shared<Pager>();
    pager->nextBtn.onClick = [&] { pager->nextBtn.SetInteractable(false); };
    engine::Window& window = player.Window();
    window.ShowLook(R"(Row {
        IconButton { field: v.previousBtn; icon: "chevron-left" }
        IconButton { field: v.nextBtn; icon: "chevron-right" }
    })",
                    pager);
    const double place = window.PlaceOf(pager->nextBtn).value().x;
    for (const char* key : {"Tab", "Tab", "Return"}) window.PressKey(key);
    window.Draw();
    EXPECT_EQ(window.PlaceOf(pager->nextBtn).value().x, place);
    EXPECT_THAT(engine::reader::Transcript(), HasSubstr("\"Next\" locked focused"));
    // The focus still stands on the locked arrow, so one step back reaches Previous.
    window.PressKey("Shift+Tab");
    EXPECT_THAT(engine::reader::Transcript(), HasSubstr("\"Previous\" focused"));
}

TEST_F(Widgets, AnActionButtonRunsOnlyItsLatestAction) {
    std::string paid;
    ActionButton tile;
    ActionButtonWithDesc row;
    for (const char* what : {"old", "new"}) {
        // what is copied into each action because it ends with its pass, while paid is shared by
        // them all.
        tile.UpdateObj({"Pay", "cash", [&, what] { paid += what; }});
        row.UpdateObj({"Pay", "", "cash", [&, what] { paid += what; }});
    }
    tile.button.Click();
    row.button.Click();
    EXPECT_EQ(paid, "newnew");

    row.UpdateLock("Age 18", false);
    row.button.Click();
    EXPECT_EQ(row.button.GetNeed(), "Age 18");
    // Without an action a press does nothing, and the earlier one is not kept; an empty icon,
    // though, leaves cash in place.
    row.UpdateObj({"Look", "", ""});
    row.button.Click();
    EXPECT_EQ(paid, "newnew");
    EXPECT_EQ(row.icon.Get(), "cash");
}

TEST_F(Widgets, ASliderMapsBothWaysOnEveryScale) {
    // A scaled slider grows by equal factors: halfway from 100 to 1,000,000 is 100 * 100 = 10,000.
    // An adjusted one spreads its range over positions 0 to 100, so 50 on 10 to 80 is 10 + 35 =
    // 45. With neither, the position is the value.
    const struct {
        double min, max;
        bool isScaled, isAdjusted;
        double position, value;
    } cases[] = {
        {10, 80, false, false, 50, 50},
        {10, 80, false, true, 50, 45},
        {100, 1'000'000, true, true, 50, 10'000},
        {100, 1'000'000, true, false, 50, 10'000},
        {100, 1'000'000, true, true, 100, 1'000'000},
    };
    for (const auto& each : cases) {
        // Gives the index of the case, which works only because each is a reference into cases.
        SCOPED_TRACE(&each - cases);
        double told = 0;
        SliderContainer amount;
        const auto configure = [&] {
            amount.Configure(
                "", each.min, each.max, false, [&](double value) { told = value; }, each.isScaled, each.isAdjusted);
        };
        configure();
        amount.slider.Enter(each.position);
        EXPECT_NEAR(told, each.value, 1);

        // Starting over puts the value back to min, so the position checked below must come from
        // SetSliderValue and not from the entry above.
        configure();
        EXPECT_EQ(amount.GetAdjustedValue(), each.min);
        amount.SetSliderValue(each.value);
        EXPECT_NEAR(amount.slider.Get(), each.position, 0.01);
        EXPECT_EQ(told, each.value);
    }
}

TEST_F(Widgets, ASliderNeverLeavesItsRange) {
    // The hard ranges: a scale from 0, which has no logarithm, ranges without width, where
    // dividing by max - min would fail, and ends that are not whole numbers.
    for (const auto& [range, isScaled] :
         {std::pair{DoubleRange{0, 500}, true}, {{7, 7}, true}, {{7, 7}, false}, {{0.5, 99.5}, false}}) {
        SliderContainer amount;
        amount.Configure("", range, false, {}, isScaled, true);
        for (double position : {100, 1, 50, 0}) {
            amount.slider.Enter(position);
            EXPECT_THAT(amount.GetAdjustedValue(), testing::AllOf(testing::Ge(range.min), testing::Le(range.max)));
            if (position == 100) EXPECT_EQ(amount.GetAdjustedValue(), range.max);
        }
    }
}

TEST_F(Widgets, ASliderWritesItsValueAndCanBeLocked) {
    SliderContainer amount;
    // An empty text from the writer leaves the value to the usual format, hence 5,000 once 9000 is
    // cut to the maximum.
    amount.Configure("Hours", IntRange{0, 5000}, false, {}, false, false,
                     [](double value) { return value == 1 ? "One" : ""; });
    amount.slider.Enter(1);
    EXPECT_EQ(amount.sliderValue.Get(), "One");
    amount.SetSliderValue(9000);
    EXPECT_EQ(amount.sliderValue.Get(), "5,000");
    amount.SetInteractable(false);
    amount.slider.Enter(1);
    EXPECT_EQ(amount.GetAdjustedValue(), 5000);
}

TEST_F(Widgets, ATagIsAlwaysBrightEnoughToRead) {
    const Color dark = ThemeDataClass::Shade(PALETTE.assets);
    // The first colour of a tag becomes the ink if it is bright enough, else the third, else the
    // second. With dark alone no ink is set.
    const std::pair<TagData, std::optional<Color>> cases[] = {
        {{"plain"}, {}},
        {{"dark", dark}, {}},
        {{"filled", PALETTE.loss, {}, PALETTE.text}, PALETTE.loss},
        {{"dark on bright", PALETTE.lamp, {}, PALETTE.onLight}, PALETTE.lamp},
        {{"own word", dark, PALETTE.lamp, PALETTE.assets}, PALETTE.assets},
        {{"framed", dark, PALETTE.lamp}, PALETTE.lamp},
    };
    TagHelper chip;
    for (const auto& [tag, ink] : cases) {
        chip.UpdateTag(tag);
        EXPECT_EQ(chip.tagText.GetColor(), ink) << tag.text;
    }

    StatusTagGroup group;
    // An empty tag takes no place, so Three is at index 1, and a group of nothing else hides.
    group.SetTags({{"One"}, {""}, {"Three"}});
    EXPECT_EQ(group.tagHelperList.At<TagHelper>(1).tagText.Get(), "Three");
    group.SetTags({{""}});
    EXPECT_FALSE(group.IsActive());
}

TEST_F(Widgets, ATextAreaIsEditedOnlyWithLabelAndAction) {
    int edits = 0;
    TextAreaWithBanner area;
    // Without a label neither button acts; with Edit both do, once each, which makes 2.
    for (const char* label : {"", "Edit"}) {
        area.Init("Motto", "", "Nothing yet", label, [&] { edits++; });
        area.editBtn.Click();
        area.emptyTextBtn.Click();
    }
    EXPECT_EQ(edits, 2);
}

// The spinner is a local of the flow, so the throw that unwinds the flow takes it down too. The
// flow runs to its first wait when called, so Saving shows before anyone awaits it.
Task<> FailBehindSpinner() {
    const auto spinner = LoadingSpinner::Show("Saving...");
    co_await engine::Seconds(1);
    throw std::runtime_error("full");
}

TEST_F(Widgets, TheSpinnerGoesHoweverItsFlowEnds) {
    auto outer = LoadingSpinner::Show("Loading...");
    const Task<> saving = FailBehindSpinner();
    EXPECT_THAT(player.Reads(), testing::AllOf(HasSubstr("Saving"), Not(HasSubstr("Loading..."))));
    EXPECT_THROW(Await(saving), std::runtime_error);
    EXPECT_THAT(player.Reads(), testing::AllOf(HasSubstr("Loading..."), Not(HasSubstr("Saving"))));
    outer = nullptr;
    EXPECT_FALSE(LoadingSpinner::IsShowing());

    // Quits with one spinner held here and another in a flow that still waits; the test asks only
    // that this ends well.
    outer = LoadingSpinner::Show();
    FailBehindSpinner();
    player.Quit();
}

TEST_F(Widgets, AnAgeLockTellsOnceThatItOpens) {
    LockedPanelUltra lock(18, "You may vote.");
    EXPECT_EQ(lock.text.Get(), "Unlocks at <b>Age 18</b>");
    // 17 is still locked, 18 opens and gives the text, and 19 is open but gives nothing more.
    for (int age : {17, 18, 19}) {
        EXPECT_EQ(ui::PlainText(lock.CheckLock(age)), age == 18 ? "You may vote." : "");
        EXPECT_EQ(lock.IsActive(), age < 18);
    }
    EXPECT_FALSE(LockedPanelUltra(0).IsActive());
}

TEST_F(Widgets, ASectionSaysWhatTheNextPressDoes) {
    CollapsibleSection section;
    section.sectionBtn.Click();
    EXPECT_TRUE(section.IsCollapsed());
    EXPECT_EQ(section.sectionBtn.Get(), "Expand");
    section.sectionBtn.Click();
    // From here the press is ignored; otherwise the label would read Expand.
    section.ToggleActive(false);
    section.sectionBtn.Click();
    EXPECT_EQ(section.sectionBtn.Get(), "Collapse");
}

}  // namespace
