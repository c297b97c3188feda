// Dialogs as the player meets them: in the window, by mouse, touch and keyboard.
#include "core/creator/CharacterCreatorModal.h"
#include "life/fame/socialmedia/Posts.h"
#include "support/GameTest.h"
#include "ui/gallery/Exhibits.h"
#include "ui/gallery/Gallery.h"
#include "ui/modal/BasicModal.h"
#include "ui/modal/EventResultModal.h"
#include "ui/modal/ModalManager.h"
#include "ui/modal/SingleInputModal.h"
#include "ui/widgets/ActionButtons.h"
#include "ui/widgets/LoadingSpinner.h"

namespace {

struct ModalInput : GameTest {
    // Settles before every key, so that a dialog opened or brought forward by the previous one is
    // ready for the next. Tests about quick presses must go round this helper.
    void Keys(std::initializer_list<const char*> keys) {
        for (const char* key : keys) {
            engine::Settle();
            window.PressKey(key);
        }
    }
    // Has a cross as well as Yes and No, which gives Escape a way to close it without picking a
    // button.
    ModalPtr Question(Turn turn = Turn::NORMAL) {
        return modals.CreateGenericYesNoModal({.options = {.showClose = true, .turn = turn}});
    }
    // Gives an outcome a button for posting it, so that the dialog offers more than its one way
    // out. The cast throws if the factory returns another kind of dialog.
    ModalPtr OutcomeToPost() {
        const ModalPtr modal = modals.CreateEventResultModal("", "", {});
        auto& offer = dynamic_cast<EventResultModal&>(*modal).socialMediaPostBtn;
        offer = std::make_shared<SocialMediaPostBtn>();
        offer.SetActive(true);
        return modal;
    }
    ModalPtr TwoWays() { return modals.CreateTwoButtonSelectionModal("", {.btnText = "Rent"}, {.btnText = "Buy"}); }
    ModalPtr Event() { return modals.CreateEventModal("", "", "", {{"Run"}, {"Hide"}, {"Sing"}}); }
    // The path must name a field that is on show. Settling first matters, as a dialog on the move
    // would give a place that is wrong a moment later.
    engine::Window::Point PlaceOf(const std::string& path) {
        engine::Settle();
        return window.PlaceOf(*player.Look(path)).value();
    }

    ModalManager& modals = *ModalManager::instance;
    engine::Window& window = player.Window();
};

TEST_F(ModalInput, KeysAnswerTheDialogInFront) {
    // Means that the dialog is still open. It has to differ from every button index and from
    // ModalAnswer::CLOSED.
    constexpr int UNANSWERED = -9;
    // Return gives the main answer, which for a dangerous question is No, index 1. Escape presses
    // "Never Mind" or "No" but leaves "Decline" alone. In an event nothing is lit at first, so
    // Return does nothing, the first Down lights button 0, and Up starts from the last one.
    const struct {
        std::function<ModalPtr()> open;
        std::vector<const char*> keys;
        int button;
    } cases[] = {
        {[&] { return Question(); }, {"Return"}, 0},
        {[&] { return Question(); }, {"Escape"}, ModalAnswer::CLOSED},
        {[&] { return Question(); }, {"Tab", "Return"}, 1},
        {[&] { return Question(); }, {"Tab", "Tab", "Space"}, 0},
        {[&] { return modals.CreateGenericYesNoModal({.isDangerous = true}); }, {"Return"}, 1},
        {[&] { return modals.CreateGenericGreenModal("", ""); }, {"Escape"}, 0},
        {[&] { return modals.CreateBasicModal("", "", "", {{"Cancel"}, {"Never Mind"}}); }, {"Escape"}, 1},
        {[&] { return modals.CreateBasicModal("", "", "", {{"Accept"}, {"Decline"}}); }, {"Escape"}, UNANSWERED},
        {[&] { return modals.CreateBasicModal("", "", "", {{"Yes"}, {"No"}}); }, {"Escape"}, 1},
        {[&] {
             const auto modal = modals.CreateBasicModal("", "", "", {{"Yes"}, {"No"}});
             // The same Yes and No as in the case before, but now Escape may not choose for the
             // player.
             modal->NeedsAnswer();
             return modal;
         },
         {"Escape"},
         UNANSWERED},
        {[&] { return OutcomeToPost(); }, {"Escape"}, 0},
        {[&] { return Event(); }, {"3"}, 2},
        {[&] { return Event(); }, {"Down", "Down", "Return"}, 1},
        {[&] { return Event(); }, {"Up", "Return"}, 2},
        {[&] { return Event(); }, {"Return", "Escape", "4"}, UNANSWERED},
        {[&] { return TwoWays(); }, {"2"}, 1},
        {[&] { return TwoWays(); }, {"Down", "Return"}, 0},
    };
    for (const auto& [open, keys, button] : cases) {
        // A second question lies underneath in every case, to catch keys that go through the
        // dialog in front.
        const auto behind = Question(Turn::AT_ONCE), modal = open();
        for (const char* key : keys) Keys({key});
        EXPECT_EQ(modal->IsOpen() ? UNANSWERED : modal->Answered().Result().button, button) << keys.back();
        // Cases that end unanswered leave their dialog open, and it has to go before the one
        // behind can be tested.
        modal->Close();
        EXPECT_TRUE(behind->IsOpen());
        // Being closed by Escape shows that the question behind has got the keyboard back.
        Keys({"Escape"});
        EXPECT_FALSE(behind->IsOpen()) << "The keyboard didn't come back";
    }
}

TEST_F(ModalInput, TheSecondOfTwoQuickPressesDecidesNothingUnread) {
    // Lets just two frames pass instead of settling, as Keys would, so the press comes as fast as
    // a hasty player's.
    const auto press = [&](const char* key) {
        engine::RunFrames(2);
        window.PressKey(key);
    };
    const auto behind = Question(Turn::AT_ONCE);
    const std::pair<ModalPtr, const char*> questions[] = {{Question(), "Return"}, {Event(), "2"}};
    // Goes ahead of the questions, so the first Return is meant for it and the next press falls on
    // a dialog that has only just appeared.
    const auto news = modals.CreateGenericGreenModal("", "", "", {}, Turn::PRIORITY);
    press("Return");
    EXPECT_FALSE(news->IsOpen());
    // Follows the order in which the dialogs come to the front. The same key that is ignored at
    // first is taken half a second later.
    for (const auto& [question, key] : {questions[1], questions[0], {behind, "Return"}}) {
        press(key);
        EXPECT_TRUE(question->IsOpen());
        engine::RunFor(0.5);
        press(key);
        EXPECT_FALSE(question->IsOpen());
    }
}

TEST_F(ModalInput, OnAPhoneOnItsSideTheAnswersStandBesideTheWords) {
    window.Resize(640, 360);
    modals.CreateEventModal("The toast", "It goes on. And on.<br>And on.", "",
                            {{"Run"}, {"Hide"}, {"Sing"}, {"Speak"}});
    const auto words = PlaceOf("descText");
    for (const char* answer : {"Run", "Hide", "Sing", "Speak"}) {
        // On a window 640 wide and 360 high every answer has to begin well to the right of the
        // words and stay above the lower edge.
        EXPECT_GT(PlaceOf(answer).x, words.x + 200);
        EXPECT_LT(PlaceOf(answer).y, 360);
    }
}

TEST_F(ModalInput, ChoicesThatFindNoRoomBeneathOrBesideTheStoryScroll) {
    // At 500 by 360 the choices stand beneath the story, at 568 by 320 beside it. In both, six of
    // them are too many for the height.
    for (const auto& [width, height, isBeside] : {std::tuple{500, 360, false}, {568, 320, true}}) {
        window.Resize(width, height);
        const auto modal =
            modals.CreateEventModal("The toast", "It goes on. And on.<br>And on.", "",
                                    {{"Run"}, {"Hide"}, {"Sing"}, {"Dance"}, {"Leave"}, {"Say three words"}});
        window.Settle();
        // Beneath the story, the first choice lies lower than the words; beside it, it starts
        // higher. Comparing the two heights is enough to tell the layouts apart.
        EXPECT_EQ(PlaceOf("descText").y > PlaceOf("Run").y, isBeside);
        EXPECT_GT(PlaceOf("Say three words").y, height);
        // The last choice starts out below the window's edge. End scrolls it into view, and its
        // place has to be measured again before the touch.
        Keys({"End"});
        const auto last = PlaceOf("Say three words");
        EXPECT_LT(last.y, height);
        window.Touch(last);
        EXPECT_EQ(modal->Answered().Result().button, 5);
    }
}

TEST_F(ModalInput, ATurnedPhoneKeepsItsFieldsWhereTheyCanBeTappedAndWhatWasTyped) {
    player.NewLife();
    const std::tuple<const char*, const char*, const char*> dialogs[] = {
        {"Two inputs", "firstInput", "secondInput"}, {"Edit person", "firstNameText", "lastNameText"}};
    for (const auto& [name, first, last] : dialogs) {
        // Removes the dialog of the previous round, which nobody has answered.
        modals.DropAllModals();
        window.Resize(360, 640);
        Gallery::Open(name);
        window.Settle();
        // The click puts the cursor wherever it lands, so End moves it behind the text already
        // there before the letter is typed.
        const auto type = [&](const char* field, const char* letter) {
            window.Click(PlaceOf(field));
            Keys({"End", letter});
        };
        const auto read = [&](const char* field) { return dynamic_cast<ui::Input&>(*player.Look(field)).Get(); };
        // A goes in upright, B on its side and C upright again. "AC" at the end of the last field
        // proves that its text came through both turns; the ends are compared because a field may
        // have held something before.
        type(last, "A");
        window.Resize(640, 360);
        type(first, "B");
        window.Resize(360, 640);
        type(last, "C");
        EXPECT_THAT(read(first), testing::EndsWith("B")) << name;
        EXPECT_THAT(read(last), testing::EndsWith("AC")) << name;
    }
}

TEST_F(ModalInput, AfterAClickReturnMeansTheLitButtonAgain) {
    const auto modal = Question();
    Keys({"Tab"});
    // Tab and Return alone would answer 1, as in the table of keys above. A click in the empty
    // corner takes that back, and Return means button 0 again.
    window.Click({1, 1});
    Keys({"Return"});
    ASSERT_FALSE(modal->IsOpen());
    EXPECT_EQ(modal->Answered().Result().button, 0);
}

TEST_F(ModalInput, TabLeadsFromTheFirstNameToTheLast) {
    const auto creator = modals.Open<CharacterCreatorModal>();
    window.Click(PlaceOf("firstNameInput"));
    Keys({"A", "Tab", "B"});
    EXPECT_EQ(creator->firstNameInput.Get(), "A");
    EXPECT_EQ(creator->lastNameInput.Get(), "B");
}

TEST_F(ModalInput, ANameIsTypedAtOnce) {
    std::string name;
    modals.CreateSingleInputModal({.onConfirm = [&](const std::string& text) { name = text; }});
    // No field is clicked first: the letters must find the input by themselves, and Return
    // confirms it.
    Keys({"R", "2", "Return"});
    EXPECT_EQ(name, "R2");
}

TEST_F(ModalInput, NoKeyReachesADialogThatOpensUnderTheSpinner) {
    auto spinner = LoadingSpinner::Show();
    // Drawn once so that the window knows the spinner is there before the question opens beneath
    // it.
    window.Draw();
    const auto modal = Question();
    Keys({"Return"});
    ASSERT_TRUE(modal->IsOpen());
    // Letting go of the handle ends the spinner. After the next drawing the same key gets through.
    spinner = nullptr;
    window.Draw();
    Keys({"Return"});
    EXPECT_FALSE(modal->IsOpen());
}

TEST_F(ModalInput, ADoubleTapOrADrumRollAnswersOnlyOneDialog) {
    // The whole sequence runs once with the mouse and once by touch, through a pointer to the
    // window's method.
    for (const auto tap : {&engine::Window::Click, &engine::Window::Touch}) {
        const auto first = Question(), second = Question();
        const auto yes = PlaceOf("Yes");
        window.SetProperty("echoes", "within", 0);
        (window.*tap)(yes);
        EXPECT_FALSE(first->IsOpen());

        // With a span of 60'000 milliseconds every tap counts as an echo of the one before. Three
        // quick taps therefore leave the second question open, until the span is set back to 0.
        window.SetProperty("echoes", "within", 60'000);
        for (int drummed = 0; drummed < 3; drummed++) (window.*tap)(PlaceOf("Yes"));
        EXPECT_TRUE(second->IsOpen());
        window.SetProperty("echoes", "within", 0);
        (window.*tap)(PlaceOf("Yes"));
        EXPECT_FALSE(second->IsOpen());
    }
}

TEST_F(ModalInput, ImpatientTapsDoNotAnswerADialogThatWasSlowToCome) {
    constexpr double MOTION = 0.4;
    for (const bool isNews : {false, true}) {
        const auto first = Question(Turn::PRIORITY);
        const auto second = isNews ? modals.CreateGenericGreenModal("", "") : Question();
        window.Settle();
        // Measured on the first dialog and used for the second as well, because an impatient
        // player goes on tapping the same spot.
        const auto yes = PlaceOf("Yes");
        // Setting both times to 0 makes the last tap and the last sight of a dialog look long
        // past. Whatever still holds the tap back must then come from the seconds that pass in
        // here.
        const auto waitAndTap = [&](double secondsInSight) {
            for (const char* time : {"lastTime", "seenTime"}) window.SetProperty("echoes", time, 0);
            window.Animate(secondsInSight);
            window.Click(yes);
        };
        window.SetProperty("echoes", "within", 0);
        waitAndTap(MOTION);
        ASSERT_FALSE(first->IsOpen());

        window.SetProperty("echoes", "within", 60'000);
        engine::Settle();
        waitAndTap(0);
        waitAndTap(0);
        EXPECT_TRUE(second->IsOpen()) << "Its first picture was still on its way";
        // Here the picture is drawn after the times were reset, so the dialog counts as just seen.
        // The next call resets them without any waiting, and the tap is accepted.
        waitAndTap(MOTION);
        EXPECT_TRUE(second->IsOpen()) << "It had only just been drawn";
        waitAndTap(0);
        EXPECT_FALSE(second->IsOpen());
    }
}

TEST_F(ModalInput, WhoHasHadTimeToSeeADialogIsNotKeptWaiting) {
    constexpr double DOUBLE_TAP = 60'000, LONG = 10 * DOUBLE_TAP;
    constexpr double CLOCK_SET_BACK = -LONG;
    // A tap counts if the last one is longer ago than the span and the dialog has been seen for a
    // good part of it: 0.3 is too little, 0.7 is enough. A sight lying in the future, after the
    // clock was set back, mustn't lock the dialog.
    struct {
        double sinceLastTap, sinceSeen;
        bool counts;
    } const cases[] = {{LONG, 0.3 * DOUBLE_TAP, false},
                       {0.8 * DOUBLE_TAP, 0.7 * DOUBLE_TAP, false},
                       {LONG, 0.7 * DOUBLE_TAP, true},
                       {LONG, CLOCK_SET_BACK, true}};
    for (const auto& [sinceLastTap, sinceSeen, counts] : cases) {
        const auto first = Question(Turn::PRIORITY), second = Question();
        window.SetProperty("echoes", "within", 0);
        window.Click(PlaceOf("Yes"));
        window.Settle();
        const auto yes = PlaceOf("Yes");
        // Wall-clock time in milliseconds, the scale on which lastTime and seenTime are kept.
        const double now =
            std::chrono::duration<double, std::milli>(std::chrono::system_clock::now().time_since_epoch()).count();
        window.SetProperty("echoes", "within", DOUBLE_TAP);
        // Written after the second question has settled, as its first drawing would otherwise
        // overwrite the time it was seen.
        window.SetProperty("echoes", "lastTime", now - sinceLastTap);
        window.SetProperty("echoes", "seenTime", now - sinceSeen);
        window.Click(yes);
        EXPECT_EQ(second->IsOpen(), !counts) << sinceLastTap << " " << sinceSeen;
        second->Close();
    }
}

// Has no look to be drawn with, so opening it fails in the window and not in the code that opened
// it.
struct ModalWithoutLook : BaseModal {
    SCREEN(ModalWithoutLook)
};

TEST_F(ModalInput, ADialogThatCannotBeDrawnEndsInAMessageAndTheNextOneComes) {
    for (const bool hasCross : {true, false}) {
        bool wasCancelled = false;
        const auto unseen = modals.Open<ModalWithoutLook>();
        // A dialog with a cross ends as if that had been pressed, so its cancel action runs.
        // Without one there is no answer to give, and it is marked as dropped instead.
        unseen->AnswerWith(unseen->closeBtn, ModalAnswer::CLOSED, [&] { wasCancelled = true; });
        unseen->closeBtn.SetActive(hasCross);
        const auto next = Question();
        // The dialog has to be in front before drawing it can fail, and the failure needs another
        // round before the error message takes its place.
        engine::Settle();
        window.Draw();
        engine::Settle();

        ASSERT_FALSE(unseen->IsOpen());
        EXPECT_EQ(wasCancelled, hasCross);
        EXPECT_EQ(unseen->Answered().Result().wasDropped, !hasCross);
        EXPECT_THAT(player.Reads(), testing::HasSubstr("An error has occurred!"));
        EXPECT_THAT(Errors::TakeReported(), testing::Contains(testing::HasSubstr("ModalWithoutLook.qml")));
        // One Return is for the error message, the other for the question that waited behind it.
        Keys({"Return", "Return"});
        EXPECT_FALSE(next->IsOpen());
    }
}

enum class By { MOUSE, TOUCH, KEYBOARD };

struct EveryModal : ModalInput, testing::WithParamInterface<By> {
    // Looks for a way out as a player would, with the device under test. It may fail to find one;
    // the caller checks whether the dialog is closed.
    void Leave(BaseModal& modal) {
        if (GetParam() == By::KEYBOARD) {
            // Tried one after another, and only while the dialog is still open, so that no key
            // reaches whatever comes after it.
            for (const char* key : {"Escape", "Return", "1", "Tab", "Space"})
                if (modal.IsOpen()) Keys({key});
            // Where the main button isn't the way out, that stands before it.
            if (modal.IsOpen()) Keys({"Escape", "Escape", "Backtab", "Backtab", "Space"});
            return;
        }
        // The first of these names that is on show is used and the rest are skipped, so the order
        // puts the cross before the answers.
        for (const char* name : {"closeBtn", "confirmBtn", "btn1", "button", "newLifeBtn", "cloudDataBtn", "cancelBtn",
                                 "bottomCloseBtn", "skipBtn"})
            if (const ui::Field* way = player.Look(name)) {
                const auto place = window.PlaceOf(*way);
                // Leaves just this method when it fails, so the caller still names the exhibit
                // that stayed open.
                ASSERT_TRUE(place);
                return GetParam() == By::MOUSE ? window.Click(*place) : window.Touch(*place);
            }
    }
};

TEST_P(EveryModal, CanBeLeft) {
    player.NewLife();
    window.SetProperty("echoes", "within", 0);
    for (const Exhibit& exhibit : AllExhibits()) {
        // Every exhibit starts with an empty screen, even if the one before couldn't be closed.
        modals.DropAllModals();
        exhibit.open();
        engine::Settle();
        // Some exhibits come up behind the spinner, which would keep the input from them; ten
        // seconds let it finish.
        if (LoadingSpinner::IsShowing()) engine::RunFor(10);
        const ModalPtr modal = modals.Front();
        // An exhibit that opens no dialog has nothing to leave.
        if (!modal) continue;
        Leave(*modal);
        EXPECT_FALSE(modal->IsOpen()) << exhibit.name;
    }
}

// Runs the tour of all exhibits three times, once for each device.
INSTANTIATE_TEST_SUITE_P(ModalInput, EveryModal, testing::Values(By::MOUSE, By::TOUCH, By::KEYBOARD));

}  // namespace
