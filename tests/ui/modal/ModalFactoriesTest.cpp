// What the shared dialogs do with their answers.
#include "core/SecureGameData.h"
#include "meta/lifepoints/LPItemType.h"
#include "online/Services.h"
#include "staticdata/ZtEvent.h"
#include "support/LifeTest.h"
#include "ui/Theme.h"
#include "ui/gallery/GalleryPages.h"
#include "ui/lists/GeneralRows.h"
#include "ui/modal/AllocationSliderModalTemplate.h"
#include "ui/modal/DropdownModal.h"
#include "ui/modal/EventModal.h"
#include "ui/modal/HelpPages.h"
#include "ui/modal/ListModal.h"
#include "ui/modal/ListingsModal.h"
#include "ui/modal/ModalManager.h"
#include "ui/modal/ModalRows.h"
#include "ui/modal/SingleInputModal.h"

namespace {

using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;
using testing::Not;

// Callbacks leave their words in told, in the order they ran. They hold a pointer to the fixture,
// so no dialog may call them after the test has ended.
struct ModalFactories : GameTest {
    ui::Action Note(std::string what) {
        return [this, what] { told.push_back(what); };
    }
    // Uses the pointer from As without a check, so it suits lists whose records are
    // GenericIconListData, such as Pets().
    OnListPick NotePick() {
        return [this](const BaseListData& item) { told.push_back(item.As<GenericIconListData>()->title); };
    }
    // The order matters, as tests address rows by index: "listAdapter.1" is the dog.
    static ListItems Pets() {
        return ListOf<GenericIconListObj>(std::vector<GenericIconListData>{{"", "cat"}, {"", "dog"}, {"", "newt"}});
    }

    ModalManager& modals = *ModalManager::instance;
    std::vector<std::string> told;
};

TEST_F(ModalFactories, NewsHasOneWayOut) {
    modals.CreateGenericGreenModal("", "", "", Note("green"));
    // Buttons with an empty text aren't offered, which leaves OKAY alone. With a single answer the
    // cross stays away although showClose asks for it.
    modals.CreateBasicModal("", "", "", {{OKAY, Note("basic")}, {""}, {""}}, {.showClose = true});
    modals.CreateLevelUpModal("", "", "", "1", "2", Note("level"));
    engine::Settle();
    // The three dialogs wait behind one another, so each round looks at the one in front and its
    // OKAY brings up the next.
    for (int i = 0; i < 3; i++) {
        EXPECT_EQ(player.Look("closeBtn"), nullptr);
        player.Press(OKAY);
    }
    modals.CreateGainsDisplayModal({.onConfirm = Note("gains")});
    EXPECT_EQ(player.Look("closeBtn"), nullptr);
    player.Press("Close");
    EXPECT_THAT(told, ElementsAre("green", "basic", "level", "gains"));
}

TEST_F(ModalFactories, AButtonKeepsItsIndexAndMayLeaveTheDialogOpen) {
    // The button without text isn't shown but keeps its place in the count, so Leave answers with
    // 2. Peek may be pressed twice because closeAfterPress is false.
    const auto modal = modals.CreatePriorityBasicModal(
        "", "", "", {{""}, {.text = "Peek", .action = Note("peek"), .closeAfterPress = false}, {"Leave"}});
    player.Press("Peek");
    player.Press("Peek");
    player.Press("Leave");
    EXPECT_THAT(told, ElementsAre("peek", "peek"));
    EXPECT_EQ(Await(modal->Answered()).button, 2);
}

TEST_F(ModalFactories, ADropDownTellsTheChosenIndex) {
    int chosen = -1;
    modals.CreateDropDownModal(
        "", "", "", "Feed", "Cancel", [&](int index) { chosen = index; }, Note("cancel"), {{"Hay"}, {"Oats"}, {"Cake"}},
        Turn::AT_ONCE);
    // Cake is the third option, so Feed reports index 2; the cancel action must stay silent.
    player.Choose("dropdown", "Cake");
    player.Press("Feed");
    EXPECT_EQ(chosen, 2);
    EXPECT_THAT(told, IsEmpty());
}

TEST_F(ModalFactories, AGridTileRunsTheCloseCallbackFirst) {
    // The close callback runs before the tile's own action, so an action that opens something new
    // finds the old dialog's clean-up already done.
    modals.CreateButtonGridModal("", {{"Sell", "", Note("sell")}}, {}, Note("closed"));
    engine::Settle();
    player.Press("Sell");
    EXPECT_THAT(told, ElementsAre("closed", "sell"));
}

TEST_F(ModalFactories, OnlyATileThatEndsSomethingIsRed) {
    // A career colour is passed through as given, while darkRed is replaced by the loss colour of
    // the palette.
    modals.CreateButtonGridModal("", {{"Sing", "", {}, Colors().musicianColor}, {"Retire", "", {}, Colors().darkRed}});
    engine::Settle();
    EXPECT_EQ(player.Look("Sing")->GetColor(), Colors().musicianColor);
    EXPECT_EQ(player.Look("Retire")->GetColor(), PALETTE.loss);
}

TEST_F(ModalFactories, AnInputOnlyGivesCleanTextThatFits) {
    const auto keep = [this](const std::string& text) { told.push_back(text); };
    // Each round first types something that must be refused, blanks or "7a", and then something
    // acceptable into the same dialog. The two entries in told prove that the refused texts never
    // reached onConfirm.
    for (const bool isInteger : {false, true}) {
        modals.CreateSingleInputModal({.onConfirm = keep, .isInteger = isInteger, .options = {.turn = Turn::AT_ONCE}});
        player.Type("inputField", isInteger ? "7a" : "   ");
        player.Press("confirmBtn");
        EXPECT_NE(player.Look("errorText"), nullptr);
        // Typing replaces what the field held, or "7a" would still spoil the number. The markup
        // and percent signs around Rex must be gone from the result, since such characters could
        // be read as formatting further on.
        player.Type("inputField", isInteger ? "23" : " <b>%Rex% ");
        player.Press("confirmBtn");
    }
    EXPECT_THAT(told, ElementsAre(testing::AllOf(HasSubstr("Rex"), Not(testing::ContainsRegex("[<>%]"))), "23"));
}

// The actions are handed over by address, so they have to outlive the dialogs that describe them.
// One has effects to show, the other merely leads to another event.
TEST_F(ModalFactories, OnlyTheAllSeeingEyeShowsWhatAChoiceWouldDo) {
    const EventAction costly{.health = -2, .money = -1000, .happiness = 5, .injuryChance = 0.2},
        onlyLeadsOn{.chainedEventId = 7};
    // Opens a fresh dialog for every call, takes down all its text and leaves by Wait, so that the
    // two readings can't mix.
    const auto read = [&] {
        modals.CreateEventModal("T", "D", "", {{"Pay", {}, &costly}, {""}, {"Wait", {}, &onlyLeadsOn}});
        engine::Settle();
        const std::string text = player.Reads();
        player.Press("Wait");
        return text;
    };
    EXPECT_EQ(read(), "T\nD\nPay\nWait\n");
    Account().ownedItems[LPItemType::ALL_SEEING_EYE] = true;
    // The health loss of 2 carries its injury chance, 0.2 becoming 20%, and the 1000 paid is
    // shortened to $1k. Nothing stands under Wait: that a choice leads on to another event isn't
    // given away.
    EXPECT_EQ(read(), "T\nD\nAll-Seeing Eye\nPay\n+5 \n-2 (20%)\n-$1k \nWait\n");
}

TEST_F(ModalFactories, ATeamsChoiceShowsWhatWasRolledAndThenItsChances) {
    // The rolled values in calculated are shown, -3 and +2, but not the bound happinessMax.
    // Chances are whole percents here, 5 reading as 5%, unlike the fraction in EventAction's
    // injuryChance.
    const SportEventAction risky{.happinessMax = 9,
                                 .kickChance = 5,
                                 .promoteChance = 20,
                                 .calculated = {.teammateClosenessChange = -3, .charismaChange = 2}};
    Account().ownedItems[LPItemType::ALL_SEEING_EYE] = true;
    modals.CreateEventModal("T", "D", "", {{"Argue", {}, &risky}, {"Nod"}});
    engine::Settle();
    EXPECT_EQ(player.Reads(), "T\nD\nAll-Seeing Eye\nArgue\n-3 \n+2 \n5%\n20%\nNod\n");
}

TEST_F(ModalFactories, AnOutcomeIsLockedForItsFirstSecondInSight) {
    const auto before = modals.CreateEventResultModal("First");
    const auto outcome = modals.CreateEventResultModal("Second", "cat", Note("closed"));
    // These three seconds pass while the outcome still waits behind the first dialog, so they
    // mustn't count towards its lock.
    engine::RunFor(3);
    before->Close();
    // 0.8 seconds in sight is too short and the press is ignored; 0.4 more makes 1.2, and the same
    // press closes it.
    engine::RunFor(0.8);
    outcome->closeBtn.Click();
    EXPECT_TRUE(outcome->IsShowing());
    engine::RunFor(0.4);
    outcome->closeBtn.Click();
    EXPECT_THAT(told, ElementsAre("closed"));
}

TEST_F(ModalFactories, APickClosesTheListWithoutTheCloseCallback) {
    const auto list = modals.CreateNewListModal(
        {.dataList = Pets(), .OnBaseListDataSelected = NotePick(), .onCloseCallback = Note("closed")});
    // A pick answers the dialog, so onCloseCallback, meant for leaving without one, isn't told.
    player.Press("listAdapter.1.selectBtn");
    EXPECT_THAT(told, ElementsAre("dog"));
    EXPECT_TRUE(Await(list->Answered()));
}

TEST_F(ModalFactories, SelectAllTakesAsManyAsAllowed) {
    modals.CreateNewListModal(
        {.selectionMode = SelectionMode::MULTI_SELECT,
         .dataList = Pets(),
         .onConfirm = [this](const ListItems& items) { std::ranges::for_each(items, NotePick()); },
         .maxSelection = 2,
         .onCloseCallback = Note("closed")});
    // Of three pets the first two fill the limit. Unlike a single pick, Confirm does run the close
    // callback, and runs it before onConfirm gets the items.
    player.Press("Select All");
    EXPECT_THAT(player.Reads(), HasSubstr("2 of 2 selected"));
    player.Press("Confirm");
    EXPECT_THAT(told, ElementsAre("closed", "cat", "dog"));
}

TEST_F(ModalFactories, AListWhoseRowsFailToComeCanBeLeft) {
    const Task<ListItems> rows;
    // With showClose false and no rows to pick, the player would be stuck once the generator
    // fails. The list therefore has to bring up its cross by itself.
    const auto list = modals.CreateNewListModal(
        {.emptyText = "No pets.", .generateDataFunction = [&] { return rows; }, .showClose = false});
    EXPECT_THAT(player.Reads(), HasSubstr("Searching "));
    rows.Fail(std::make_exception_ptr(std::runtime_error("no table")));
    EXPECT_THAT(Errors::TakeReported(), ElementsAre("no table"));
    // The first press sends away the error message in front; only then is the list with its empty
    // text back in sight.
    player.Press(OKAY);
    EXPECT_THAT(player.Reads(), HasSubstr("No pets."));
    player.Press("closeBtn");
    EXPECT_FALSE(list->IsOpen());
}

TEST_F(ModalFactories, AListWithABrokenRowCanBeLeft) {
    const Task<ListItems> rows;
    const auto list = modals.CreateNewListModal({.generateDataFunction = [&] { return rows; }, .showClose = false});
    // The rows do arrive, but the single record is a null pointer, so the failure comes while the
    // row is being built and not while waiting. It must be reported once and open the same way
    // out.
    rows.Finish(ListOf<GenericIconListObj>(std::vector<std::shared_ptr<GenericIconListData>>(1)));
    EXPECT_THAT(Errors::TakeReported(), testing::SizeIs(1));
    player.Press(OKAY);
    player.Press("closeBtn");
    EXPECT_FALSE(list->IsOpen());
}

TEST_F(ModalFactories, APickThatFailsStillClosesTheList) {
    for (const auto mode : {SelectionMode::SINGLE_SELECT, SelectionMode::SINGLE_SELECT_CLOSE}) {
        // The callback throws in both modes, and there is no cross to fall back on. After the
        // error message is confirmed the list must be gone as well.
        modals.CreateNewListModal({.selectionMode = mode,
                                   .dataList = Pets(),
                                   .OnBaseListDataSelected = [](auto&) { throw std::runtime_error("it bites"); },
                                   .showClose = false});
        player.Press("listAdapter.1.selectBtn");
        EXPECT_THAT(Errors::TakeReported(), ElementsAre("it bites"));
        player.Press(OKAY);
        // Asserted rather than expected, because a list left open would stand in the way of the
        // next mode.
        ASSERT_FALSE(player.HasDialog());
    }
}

TEST_F(ModalFactories, ARowsOtherButtonPicksNothing) {
    const auto list = modals.CreateNewListModal(
        {.dataList = ListOf<GalleryGuestRow>(std::vector<GalleryGuest>(2)), .OnBaseListDataSelected = [](auto&) {}});
    // The gift button belongs to the second row but isn't its selectBtn. It closes the list, and
    // the answer counts as closed and not as a pick.
    player.Press("listAdapter.1.giftBtn");
    EXPECT_TRUE(Await(list->Answered()).IsClosed());
}

TEST_F(ModalFactories, RowsThatComeDuringAWaitStay) {
    const auto modal = modals.CreateNewListModal({.dataList = Pets(), .showLoading = true});
    // The three pets are still held back by the loading text when a new list of one arrives. They
    // mustn't replace it when their wait is over, which would show as a count of 3.
    modal->list.SetItems({Pets().front()});
    engine::Settle();
    EXPECT_EQ(modal->list.listAdapter.Count(), 1);
    EXPECT_FALSE(modal->list.IsLoading());
}

TEST_F(ModalFactories, ListingsWaitOnThroughSomebodyElsesSilentError) {
    const auto modal = modals.CreateListingsModal("", {{"Adopt"}, {"Close"}});
    // An error handled elsewhere says nothing about these listings, so they go on waiting for
    // their own rows.
    modals.HandleError(nullptr, "The cloud is away");
    Errors::TakeReported();
    EXPECT_TRUE(modal->list.IsLoading());
}

TEST_F(ModalFactories, AnOutcomeFollowsItsOwnQuestion) {
    const auto news = [&](const char* title, ui::Action then = {}) {
        modals.CreateBasicModal(title, "", "", {{OKAY, then}});
    };
    // Dialogs opened by an answer go ahead of those already waiting. Graduation puts Hug and Cake
    // before Taxes, and Hug in turn puts Tears before Cake.
    news("Graduation", [&] {
        news("Hug", [&] { news("Tears"); });
        news("Cake");
    });
    news("Taxes");
    engine::Settle();
    // The title is noted in the body, before the loop's last part presses OKAY and brings the next
    // dialog forward.
    for (Patience patience; player.HasDialog(); patience.Wane(), player.Press(OKAY))
        told.push_back(modals.Front()->titleText.Get());
    EXPECT_THAT(told, ElementsAre("Graduation", "Hug", "Tears", "Cake", "Taxes"));
}

TEST_F(ModalFactories, AButtonHasItsSecondLineAndOnlyAYesIsRed) {
    using enum ButtonThemeType;
    // Sell and Keep both ask for the red theme, yet Keep ends up without a colour, while yellow is
    // kept even on the third button. The "$5" is the second line of Sell.
    modals.CreateBasicModal(
        "", "", "", {{"Sell", {}, RED_BUTTON, true, "$5"}, {"Keep", {}, RED_BUTTON}, {"Haggle", {}, YELLOW_BUTTON}});
    engine::Settle();
    EXPECT_THAT(player.Describe(), HasSubstr("[Sell] $5"));
    EXPECT_TRUE(player.Look("Sell")->GetColor() && player.Look("Haggle")->GetColor());
    EXPECT_FALSE(player.Look("Keep")->GetColor());
}

TEST_F(ModalFactories, ListingsWhoseCallerFailsCanBeLeft) {
    // The dialog is already open when its caller throws, so the rows it waits for will never be
    // delivered. Its Close button has to work in that state too.
    Errors::Guard([&] {
        modals.CreateListingsModal("", {{"Adopt"}, {"Close"}});
        throw std::runtime_error("no table");
    });
    EXPECT_THAT(Errors::TakeReported(), ElementsAre("no table"));
    player.Press(OKAY);
    player.Press("Close");
    EXPECT_FALSE(player.HasDialog());
}

TEST_F(ModalFactories, AFailedPressIsCountedByItsKindOfDialog) {
    // Stands in for the analytics service and keeps just the names that begin with "error_", so
    // other events don't disturb the comparison.
    struct Counter : online::Analytics {
        void LogEvent(const std::string& name, const std::optional<Parameter>&) override {
            if (name.starts_with("error_")) failures.push_back(name);
        }
        std::vector<std::string> failures;
    };
    const auto counter = std::make_shared<Counter>();
    // The service is global. The old one is kept here and put back before the checks, or later
    // tests would go on reporting to this counter.
    const auto before = std::exchange(online::services.analytics, counter);
    const auto fail = [] { throw std::runtime_error("it bites"); };
    modals.CreateEventModal("", "", "", {{"Pet it", fail}});
    modals.CreateBasicModal("", "", "", {{"Feed it", fail}});
    engine::Settle();
    // Every failing press brings up an error message, whose OKAY must be pressed before the second
    // dialog can be reached.
    for (const char* button : {"Pet it", OKAY, "Feed it", OKAY}) player.Press(button);
    online::services.analytics = before;
    Errors::TakeReported();
    EXPECT_THAT(counter->failures, ElementsAre("error_event_modal_press", "error_panel_button_press"));
}

TEST_F(ModalFactories, ListingsCannotBeConfirmedWithoutARow) {
    const auto modal = modals.CreateListingsModal("", {{"Adopt"}, {"Close"}}, {.showClose = true});
    engine::Settle();
    // While the rows are awaited no control may be usable, not even the cross that showClose asks
    // for.
    EXPECT_FALSE(player.UseAnyControl());
    modal->UpdateListingModal(Pets());
    EXPECT_FALSE(player.Look("Adopt")->IsInteractable());
    // Pressing row 2 moves the choice away from row 0, and pressing it again doesn't undo it. So
    // one row stays selected and Adopt reports index 2.
    for (const char* row : {"listAdapter.0", "listAdapter.2", "listAdapter.2"}) player.Press(row);
    EXPECT_EQ(modal->list.listAdapter.GetSelectedItems().size(), 1u);
    player.Press("Adopt");
    EXPECT_EQ(modal->toggledIndex, 2);
}

TEST_F(ModalFactories, AGainIsRoundedToEvenAndCapped) {
    const auto reads = [](double gain, double most) {
        return ui::PlainText(GainsListData{"", "", 40, most, gain}.GetProgressString());
    };
    // A value halfway between two numbers goes to the even one: 40 + 12.5 = 52.5 gives 52, and 40
    // + 13.5 = 53.5 gives 54. With a maximum of 50 the result stops there.
    EXPECT_EQ(reads(12.5, 50), "50/50");
    EXPECT_EQ(reads(12.5, 80), "52/80");
    EXPECT_EQ(reads(13.5, 80), "54/80");
}

TEST_F(ModalFactories, SharesNeverExceedTheTotal) {
    AllocationSliderModalTemplate modal;
    modal.sliderA.Enter(70);
    // With A at 70 only 30 of the 100 are left, so B is cut back to that. When A drops to 50, the
    // 20 set free go to E.
    modal.sliderB.Enter(50);
    EXPECT_EQ(modal.sliderB.Get(), 30);
    modal.sliderA.Enter(50);
    EXPECT_EQ(modal.sliderE.Get(), 20);

    modal.UpdateSliders();
    // C takes its 20 out of what E held, so E falls to 0 and nothing else has to move.
    modal.sliderC.Enter(20);
    EXPECT_EQ(modal.sliderE.Get(), 0) << "Frozen while something was left";
    // Now 50 + 30 + 20 make up the whole 100, so nothing is left to hand out. From here on B
    // refuses the 60 and keeps its 30.
    modal.UpdateSliders();
    modal.sliderA.Enter(10);
    modal.sliderB.Enter(60);
    EXPECT_EQ(modal.sliderB.Get(), 30);
}

TEST_F(ModalFactories, ATappedBannerDoesNotCutTheNextOneShort) {
    modals.QueueAchievementPopup({"First", "", "", Note("tapped")});
    modals.QueueAchievementPopup({"Second"});
    // The first banner is tapped after two seconds, and the second follows. At 6.5 seconds the
    // first one's full time would be over, but that mustn't end the second, which is gone by 8.5.
    engine::RunFor(2);
    dynamic_cast<ui::Button&>(*player.Look("btn")).Click();
    engine::RunFor(4.5);
    EXPECT_THAT(player.Reads(), HasSubstr("Second"));
    EXPECT_TRUE(player.Look("btn")->IsInteractable());
    engine::RunFor(2);
    EXPECT_THAT(player.Reads(), Not(HasSubstr("Second")));
    EXPECT_THAT(told, ElementsAre("tapped"));
}

TEST_F(ModalFactories, APressAtACrossUnderABannerOnlySendsThatBannerAway) {
    constexpr double MOTION = 0.4, TIME_OF_A_BANNER = 5;
    engine::Window& window = player.Window();
    window.Resize(360, 640);
    modals.CreateHelpModal(HelpModalType::LEADER);
    window.Settle();
    // Measured before a banner covers it, so that the clicks below land on the very spot of the
    // cross.
    const auto cross = window.PlaceOf(*player.Look("closeBtn")).value();
    modals.QueueAchievementPopup({"First", "Live to be 100 years old", "birthday_cake", Note("first")});
    modals.QueueAchievementPopup({"Second", "Live to be 100 years old", "birthday_cake", Note("second")});
    window.Animate(MOTION);
    const auto banner = window.PlaceOf(*player.Look("btn")).value();
    // Turns off the time in which a repeated tap is ignored. Otherwise the second click, so soon
    // after the first, might not count.
    window.SetProperty("echoes", "within", 0);

    // The first click meets the banner lying over the cross: the dialog stays open and the
    // banner's action isn't run. The same click reaches the cross once the banner has moved away.
    window.Click(cross);
    window.Animate(MOTION);
    EXPECT_TRUE(player.HasDialog());
    window.Click(cross);
    EXPECT_FALSE(player.HasDialog());

    // By now the second banner stands where the first one was, and a direct click on it does run
    // its action. "first" is missing from told because that banner was only pushed aside.
    window.Animate(TIME_OF_A_BANNER + MOTION);
    window.Click(banner);
    EXPECT_THAT(told, ElementsAre("second"));
}

TEST_F(ModalFactories, HelpIsOfferedForUnlockedCareersOnly) {
    modals.CreateHelpListModal();
    EXPECT_EQ(player.Look("Hero"), nullptr);
    // Pressing a career leads on to its help page. Confirming that page must leave nothing open,
    // not even the list it was chosen from.
    player.Press("Musician");
    EXPECT_THAT(player.Reads(), HasSubstr("focus"));
    player.Press("confirmBtn");
    EXPECT_FALSE(player.HasDialog());
}

using Broke = LifeTest;

TEST_F(Broke, HurtsOnceAYearAndIsRememberedUnlessAskedNotTo) {
    Life().stats[Stat::happiness] = 50;
    // With both flags false the message neither costs happiness nor is written down: the text has
    // no line after the price, and the diary doesn't mention the kite.
    const std::string kite = ModalManager::instance->ShowBrokeModal(30, "buy a kite", false, false)->descText.Get();
    EXPECT_THAT(ui::PlainText(kite), testing::EndsWith("You do not have enough money to buy a kite, $30 is more than "
                                                       "you have."));
    const auto adopt = [] {
        return ui::PlainText(ModalManager::instance->ShowBrokeModal(1250, "adopt a llama")->descText.Get());
    };
    EXPECT_THAT(adopt(), HasSubstr("Happiness: -5"));
    // The second refusal in the same year takes nothing more, so 50 has become 45 and not 40.
    EXPECT_THAT(adopt(), Not(HasSubstr("Happiness")));
    EXPECT_THAT(Diary(), testing::AllOf(HasSubstr("I wanted to adopt a llama"), Not(HasSubstr("kite"))));
    // The loss has to survive a restart. A year later the next refusal hurts again.
    player.Restart();
    EXPECT_EQ(Life().stats[Stat::happiness], 45);
    Life().age++;
    EXPECT_THAT(adopt(), HasSubstr("Happiness: -5"));
}

TEST(ReleaseNotes, KeepTheirLastLine) {
    // A blank line parts the versions and the first line of each is its heading. Both kinds of
    // line end are mixed here, and the last line, which has no line end at all, mustn't be lost.
    EXPECT_THAT(ParseReleaseNotes("Version 2\r\nA\r\nB\r\n\r\nVersion 1\nC"),
                ElementsAre(HelpSection{"", "Version 2", "A\nB"}, HelpSection{"", "Version 1", "C"}));
}

}  // namespace
