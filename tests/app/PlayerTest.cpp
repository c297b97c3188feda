// Tests and playtests trust the scripted player to do nothing but what it was told.
#include "player/Commands.h"
#include "support/LifeTest.h"
#include "ui/modal/ModalManager.h"

using ScriptedPlayer = LifeTest;

TEST_F(ScriptedPlayer, RefusesAPathThatLeadsToNoUsableButton) {
    const std::string before = player.Describe();
    for (const char* path : {"", ".", "sideTabs.", "sideTabs.99", "sideTabs.-1", "noSuchBtn", "nameText", "Skills"}) {
        EXPECT_THROW(player.Press(path), std::runtime_error) << path;
        // A refused press must also leave the screen as it was, so a failed path can't have
        // pressed something on its way.
        EXPECT_EQ(player.Describe(), before) << path;
    }
}

namespace {

struct CrowdedModal : BaseModal {
    struct Row : ui::Screen {
        Row() {
            button.onClick = [] {};
        }
        ui::Button button;
        SCREEN(Row, button)
    };
    CrowdedModal() {
        // If each control had an equal chance, 200 moves among some 300 would press the done
        // button less than once on average. The eight presses asked for below show that a long
        // list doesn't get a share for every row.
        for (int i = 0; i < 300; i++) rows.Add(std::make_shared<Row>());
        // Closing the dialog would end the test early, so that button is taken away.
        closeBtn.SetActive(false);
        doneBtn.onClick = [this] { presses++; };
        // Having this handler is what sets the slider apart from the meter, which has none and has
        // to stay at 0.
        amount.onEnter = [this] { amounts.insert(amount.Get()); };
    }

    ui::List rows;
    ui::Slider amount, meter;
    ui::Button doneBtn;
    SCREEN(CrowdedModal, rows, amount, meter, doneBtn)

    int presses = 0;
    // A set, so that moving to the same value again doesn't count.
    std::set<double> amounts;
};

}  // namespace

TEST_F(ScriptedPlayer, MovesSlidersButNoMetersAndIsNotSwallowedByALongList) {
    const auto modal = ModalManager::instance->Open<CrowdedModal>(Turn::AT_ONCE);
    for (int move = 0; move < 200; move++) player.UseAnyControl();
    EXPECT_GE(modal->presses, 8);
    EXPECT_GE(modal->amounts.size(), 5u);
    EXPECT_EQ(modal->meter.Get(), 0);
}

TEST_F(ScriptedPlayer, PressesKeysAndTellsWhatHasTheKeyboard) {
    // Looked up by its usage line, which has to match the command's own text exactly.
    const auto key = std::ranges::find(Enlist<Command>::All(), "key KEY...", &Command::usage);
    // Two steps back and one forward end on the button for ageing, and Return then presses it,
    // which is why she is one year old below. The misspelt key has to throw and not be passed
    // over.
    Words keys("Shift+Tab Shift+Tab Tab Return"), typo("Retrun");
    testing::internal::CaptureStdout();
    key->run(player, keys);
    EXPECT_THAT(testing::internal::GetCapturedStdout(),
                testing::MatchesRegex("Shift\\+Tab => button \"Age\" \\(to 1\\) focused\n"
                                      "Shift\\+Tab => pagetab [^\n]* focused\n"
                                      "Tab => button \"Age\" \\(to 1\\) focused\n"
                                      "Return => .*"));
    EXPECT_EQ(Life().age, 1);
    EXPECT_THROW(key->run(player, typo), std::runtime_error);
}
