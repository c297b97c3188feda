// The mistakes that are made while writing a look, none of which may pass in silence, and looks that serve two screens.
#include "careers/leader/nations/CountryPage.h"
#include "engine/Files.h"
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

struct Holder : ui::Screen {
    ui::Slot shown;
    SCREEN(Holder, shown)
};

struct Looks : EngineTest {
    std::vector<std::string> ComplaintsAbout(const std::string& look) {
        player.Window().ShowLook(look, sample);
        player.Window().Draw();
        return Errors::TakeReported();
    }

    std::shared_ptr<Sample> sample = std::make_shared<Sample>();
    Player player{TestSeed()};
};

TEST_F(Looks, AMisspeltFieldIsReportedWithItsScreen) {
    EXPECT_THAT(ComplaintsAbout("Title { field: v.txet }"), Contains(HasSubstr("Sample has no field txet")));
    EXPECT_THAT(ComplaintsAbout("Title { text: v.text.vaule }"), testing::Not(IsEmpty()));
}

TEST_F(Looks, APartTakesOnlyItsKindOfField) {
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
            const std::string look = fmt::format("{} {{ field: v.{} }}", part, field->GetName());
            EXPECT_EQ(ComplaintsAbout(look).empty(), fitting.contains(field->GetName())) << look;
        }
}

TEST_F(Looks, AMissingOrDamagedPictureIsReportedAndANeutralOneStandsIn) {
    const auto shot = [&] {
        player.Window().SavePicture(home.folder / "shot.png");
        return engine::ReadFile(home.folder / "shot.png").value();
    };
    ASSERT_THAT(ComplaintsAbout("Picture { name: '🖼️' }"), IsEmpty());
    const std::string neutral = shot();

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
    twoButtons->autoWithdrawBtn.SetActive(false);
    const auto placesAfter = [&](const std::vector<std::shared_ptr<CountryPage>>& pages) {
        const auto holder = std::make_shared<Holder>();
        window.ShowLook("Look { field: v.shown }", holder);
        for (const auto& page : pages) {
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
        window.ShowLook(
            "Item { id: app; objectName: 'app'; property real shown: 1; Sheet { anchors.fill: parent; "
            "visible: app.shown; Value { field: v.text } footer: QuietButton { field: v.button } } }",
            sample);
        return place();
    };
    sample->text = "One match left";
    const double withButton = open();
    window.SetProperty("app", "shown", 0);
    window.Draw();
    sample->button.SetActive(false);
    window.Draw();
    window.SetProperty("app", "shown", 1);
    const double afterwards = place();
    EXPECT_GT(afterwards, withButton);
    EXPECT_EQ(afterwards, open());
}

}  // namespace
