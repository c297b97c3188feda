// The mistakes that are made while writing a look, none of which may pass in silence, and looks that serve two screens.
#include "careers/leader/nations/CountryPage.h"
#include "engine/Files.h"
#include "engine/Reader.h"
#include "support/GameTest.h"

#include <fmt/format.h>

namespace {

using testing::Contains;
using testing::HasSubstr;
using testing::IsEmpty;

// A field of every kind.
struct Sample : ui::Screen {
    ui::Text text{"Ada"};
    ui::Picture picture{"cat"};
    ui::Button button{"Feed"};
    ui::Toggle toggle;
    ui::Slider slider;
    ui::Choice choice;
    ui::Input input;
    ui::List list;
    SCREEN(Sample, text, picture, button, toggle, slider, choice, input, list)
};

// A frame for another screen, so that pages can be swapped while the window keeps its look.
struct Holder : ui::Screen {
    ui::Slot shown;
    SCREEN(Holder, shown)
};

struct Looks : EngineTest {
    // Taking the reports also clears them, so each call answers for its own look alone.
    std::vector<std::string> ComplaintsAbout(const std::string& look) {
        player.Window().ShowLook(look, sample);
        player.Window().Draw();
        return Errors::TakeReported();
    }

    // Settles first, so that changes made to the fields have reached the parts before the
    // transcript is taken.
    std::string Hear() {
        player.Window().Settle();
        return engine::reader::Transcript();
    }

    // One sample serves every look of a test. What a round does to its fields is still there in
    // the next, unless it is set back.
    std::shared_ptr<Sample> sample = std::make_shared<Sample>();
    Player player{TestSeed()};
};

TEST_F(Looks, AMisspeltFieldIsReportedWithItsScreen) {
    EXPECT_THAT(ComplaintsAbout("Title { field: v.txet }"), Contains(HasSubstr("Sample has no field txet")));
    // Here the field exists and the misspelling is in a property of it, so any report will do.
    EXPECT_THAT(ComplaintsAbout("Title { text: v.text.vaule }"), testing::Not(IsEmpty()));
}

TEST_F(Looks, APartTakesOnlyItsKindOfField) {
    // Each part stands with the names of the sample's fields that it takes. Look takes none of
    // them, since it wants a slot, as in Holder.
    const std::pair<std::string, std::set<std::string_view>> parts[] = {
        {"Title", {"text", "button"}},
        {"Picture", {"picture"}},
        {"IconTile", {"picture"}},
        {"LitWindow", {"picture"}},
        {"QuietButton", {"button"}},
        {"Toggle", {"toggle"}},
        {"Meter", {"slider"}},
        {"Tabs", {"choice"}},
        {"Input", {"input"}},
        {"Rows", {"list"}},
        {"Look", {}},
    };
    for (const auto& [part, fitting] : parts)
        for (const ui::Field* field : sample->Fields()) {
            // Doubled braces come out single: the first round gives "Title { field: v.text }".
            // With 11 parts and 8 fields, 88 looks are tried.
            const std::string look = fmt::format("{} {{ field: v.{} }}", part, field->GetName());
            // This works both ways: a fitting field must bring no report, and any other must bring
            // one.
            EXPECT_EQ(ComplaintsAbout(look).empty(), fitting.contains(field->GetName())) << look;
        }
}

TEST_F(Looks, ATextChangesAndHidesWithItsField) {
    for (const std::string part : {"Title", "Words", "Body", "Caption", "Value", "Chip", "Figure"}) {
        SCOPED_TRACE(part);
        // The round before left the text as "Bo" and hidden.
        sample->text = "Ada";
        sample->text.SetActive(true);
        ASSERT_THAT(ComplaintsAbout(part + " { field: v.text }"), IsEmpty());
        EXPECT_THAT(Hear(), HasSubstr("\"Ada\""));
        // The look is not shown again, so the new text can only arrive through the field.
        sample->text = "Bo";
        EXPECT_THAT(Hear(), HasSubstr("\"Bo\""));
        sample->text.SetActive(false);
        EXPECT_EQ(Hear(), "");
    }
}

TEST_F(Looks, APressReachesTheFieldUnlessThatIsLocked) {
    int presses = 0;
    // One counter serves the three kinds of listener, as only one field is in the look at a time.
    sample->button.onClick = sample->toggle.onEnter = sample->choice.onEnter = [&] { presses++; };
    sample->choice.Offer({{"One"}, {"Two"}});
    const struct {
        const char *look, *name;
        ui::Field& field;
    } cases[] = {
        {"QuietButton { field: v.button }", "Feed", sample->button},
        {"PrimaryButton { field: v.button }", "Feed", sample->button},
        {"ChoiceButton { field: v.button }", "Feed", sample->button},
        {"ActionTile { field: v.button }", "Feed", sample->button},
        {"IconButton { field: v.button; icon: 'cash' }", "Feed", sample->button},
        {"ListRow { field: v.button }", "Feed", sample->button},
        {"Listing { field: v.button }", "Feed", sample->button},
        {"Standing { field: v.button }", "Feed", sample->button},
        {"Toggle { field: v.toggle; label: 'Auto' }", "Auto", sample->toggle},
        {"Tabs { field: v.choice }", "Two", sample->choice},
    };
    for (const auto& [look, name, field] : cases) {
        SCOPED_TRACE(look);
        // "One" has to be chosen again, or pressing "Two" would change nothing in the Tabs case.
        sample->choice = 0;
        ASSERT_THAT(ComplaintsAbout(look), IsEmpty());
        // Called for its settling, so that the part is in place when it is pressed. The transcript
        // is not needed.
        Hear();
        engine::reader::Press(name);
        // The exchange sets the counter back to 0 for the next case, even when this check fails.
        EXPECT_EQ(std::exchange(presses, 0), 1);
        field.SetInteractable(false, "Age 18");
        EXPECT_THAT(Hear(), HasSubstr("locked"));
        field.SetInteractable(true);
        EXPECT_THAT(Hear(), testing::Not(HasSubstr("locked")));
        field.SetActive(false);
        EXPECT_EQ(Hear(), "");
        field.SetActive(true);
    }
    sample->choice = 0;
    ASSERT_THAT(ComplaintsAbout("OpenOptions { field: v.choice }"), IsEmpty());
    Hear();
    engine::reader::Press("Two");
    // Options count from 0, so "Two" is 1.
    EXPECT_EQ(sample->choice.Get(), 1);
}

TEST_F(Looks, AButtonShowsItsNewPrice) {
    for (const std::string part : {"QuietButton", "PrimaryButton", "ChoiceButton", "ActionTile"}) {
        // The price is back at $5 before each look is shown, so the $6 below has to reach a button
        // that is already there.
        sample->button.SetExtraText("$5");
        ASSERT_THAT(ComplaintsAbout(part + " { field: v.button }"), IsEmpty());
        sample->button.SetExtraText("$6");
        // The whole transcript is compared, so an old price left beside the new one would fail
        // too.
        EXPECT_EQ(Hear(), "button \"Feed\" ($6)\n") << part;
    }
}

TEST_F(Looks, AMissingOrDamagedPictureIsReportedAndANeutralOneStandsIn) {
    const auto shot = [&] {
        player.Window().SavePicture(home.folder / "shot.png");
        return engine::ReadFile(home.folder / "shot.png").value();
    };
    ASSERT_THAT(ComplaintsAbout("Picture { name: '🖼️' }"), IsEmpty());
    // The bytes that every picture below must match. They are compared under EXPECT_TRUE, which
    // keeps the binary data out of a failure message.
    const std::string neutral = shot();

    // A PNG has 8 bytes of signature and 25 of header chunk, so these 40 make a file that can be
    // recognised but has no pixels.
    engine::WriteFile(home.folder / "cut.png", neutral.substr(0, 40));
    engine::WriteFile(home.folder / "cut.svg", "<svg xmlns='http://www.w3.org/2000/svg'><path d='M0");
    engine::WriteFile(home.folder / "empty.svg", "");
    for (const char* file : {"missing.svg", "cut.png", "cut.svg", "empty.svg"}) {
        const std::string look = fmt::format("Picture {{ name: 'file://{}' }}", (home.folder / file).string());
        EXPECT_THAT(ComplaintsAbout(look), Contains(HasSubstr(file)));
        EXPECT_TRUE(shot() == neutral) << file;
    }
}

TEST_F(Looks, OneThatIsUsedAgainHasEverythingWhereANewOneHasIt) {
    engine::Window& window = player.Window();
    const auto threeButtons = std::make_shared<CountryPage>(), twoButtons = std::make_shared<CountryPage>();
    // This page has one button fewer to lay out, so its other two have different places from those
    // in the full page.
    twoButtons->autoWithdrawBtn.SetActive(false);
    // Shows the pages in turn in one slot, then gives where the two buttons of the last one stand.
    // Both calls end with twoButtons at a width of 360, so their results can be compared.
    const auto placesAfter = [&](const std::vector<std::shared_ptr<CountryPage>>& pages) {
        const auto holder = std::make_shared<Holder>();
        window.ShowLook("Look { field: v.shown }", holder);
        for (const auto& page : pages) {
            // Draws what is there before the swap, so that the earlier page has really been laid
            // out when the next takes its place.
            window.Draw();
            holder->shown = page;
            window.Resize(page == threeButtons ? 450 : 360, 640);  // A new size finds the layouts still unsettled.
        }
        return std::pair(window.PlaceOf(twoButtons->actionBtn)->x,
                         window.PlaceOf(twoButtons->withdrawFromTreasuryBtn)->x);
    };
    EXPECT_EQ(placesAfter({threeButtons, twoButtons}), placesAfter({twoButtons}));
}

TEST_F(Looks, ADialogKeepsNoGapWhereItsLastButtonWentBehindAnother) {
    engine::Window& window = player.Window();
    const auto place = [&] {
        window.Settle();  // It rises.
        return window.PlaceOf(sample->text)->y;
    };
    const auto open = [&] {
        // SetProperty reaches the item as "app". Setting shown to 0 hides the sheet without
        // closing it, as when another dialog covers it.
        window.ShowLook(
            "Item { id: app; objectName: 'app'; property real shown: 1; Sheet { anchors.fill: parent; "
            "visible: app.shown; Value { field: v.text } footer: QuietButton { field: v.button } } }",
            sample);
        return place();
    };
    sample->text = "One match left";
    const double withButton = open();
    window.SetProperty("app", "shown", 0);
    // This draw lets the sheet be hidden before its button goes. The button has to vanish while
    // nothing of the dialog is visible, or the case would not arise.
    window.Draw();
    sample->button.SetActive(false);
    window.Draw();
    window.SetProperty("app", "shown", 1);
    const double afterwards = place();
    // y grows downwards, so the text must have sunk into the room that the button left.
    EXPECT_GT(afterwards, withButton);
    // open() shows the look anew with the button already hidden, which gives the place that the
    // reused dialog has to match.
    EXPECT_EQ(afterwards, open());
}

}  // namespace
