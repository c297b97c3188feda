// The tutorial, as a newcomer meets it.
#include "core/SecureGameData.h"
#include "core/actions/Telling.h"
#include "engine/Reader.h"
#include "meta/help/HelpListModal.h"
#include "meta/lifepoints/LifePointShopModal.h"
#include "meta/tutorial/FTUEDataObj.h"
#include "meta/tutorial/FTUEManager.h"
#include "meta/tutorial/FTUEScreen.h"
#include "meta/tutorial/playtest/Newcomer.h"
#include "save/SaveDataManager.h"
#include "support/LifeTest.h"
#include "ui/AppScreen.h"
#include "ui/tabs/TabManager.h"

namespace {

using enum FTUEScreenType;
using Telling::Modals;
using testing::AllOf;
using testing::ElementsAre;
using testing::EndsWith;
using testing::HasSubstr;
using testing::IsEmpty;
using testing::StartsWith;
using Steps = std::vector<FTUEScreenType>;

// Walk records the steps in this order, so the tests lean on its length: of seven steps, walking
// FIRST_TOUR.size() - 1 of them stops with the last one, LP_SHOP_PATH_ITEM, still up.
const Steps FIRST_TOUR = {MAIN,    ACHIEVEMENT_TAB,  ACHIEVEMENT_LIST, ACHIEVEMENT_PATHS, ACHIEVEMENT_UNLOCKS_PATHS,
                          LP_SHOP, LP_SHOP_PATH_ITEM};

// Null while no guide is up. Showing checks for that; a test that goes through Overlay() directly
// must know that a step is showing.
FTUEScreen* Overlay() { return static_cast<FTUEScreen*>(AppScreen::instance->guide.Get().get()); }

// A step is recognised by its title alone. If two steps shared a title, the one that comes first
// in the dictionary would be named for both.
std::optional<FTUEScreenType> Showing() {
    for (const auto& [type, step] : FTUEScreenDataDict())
        if (Overlay() && Overlay()->titleText.Get() == step.title) return type;
    return {};
}

// Goes on until no step shows, or that many times.
Steps Walk(Player& player, size_t most = FTUE_SCREEN_COUNT) {
    Steps seen;
    // Settling first lets a step that the last action caused come up before it is looked for. The
    // limit is checked after the press, so with most = 1 one step is recorded, one press is made,
    // and the next step is left showing without being recorded.
    for (engine::Settle(); Showing() && seen.size() < most; player.Press("clickToContinueBtn"))
        seen.push_back(*Showing());
    return seen;
}

struct Tutorial : LifeTest {
    Tutorial() {
        // Chance events and deaths would put dialogs of their own between the steps.
        EventsManager::instance->disableGeneralEvents = EventsManager::instance->disableRandomDeath = true;
        Newcomer::WantTutorial();
    }
    // The middle of the light, once it has moved there.
    engine::Window::Point LitPlace() {
        player.Window().Animate(0.1);
        // An anchor without a place in the window gives -1, -1, which fails a check such as x > 0
        // instead of stopping the test.
        return player.Window().PlaceOf(Overlay()->anchor).value_or(engine::Window::Point{-1, -1});
    }
    void FinishFirstTour() {
        Walk(player);
        // The tour ends on the shop, which stays open after the last step and has to be closed
        // before the year can go on.
        player.Press("closeBtn");
    }
    // Answers the year's dialogs, and stops at the first step.
    void Turn(int age) {
        // One year short, because the button adds the last one: Turn(4) sets 3 and advances to 4.
        // The same age can therefore be turned twice.
        SetAge(age - 1);
        player.Press("advanceBtn");
        // A step counts as a dialog too, so without the check for Showing() this loop would click
        // the tour away.
        for (Patience patience; player.HasDialog() && !Showing(); patience.Wane()) player.UseAnyControl();
    }
};

using FirstLaunch = GameTest;

TEST_F(FirstLaunch, LeadsFromTheWelcomeToTheFirstBirthdayByKeyboardAlone) {
    // Has to come before NewLife, which this test calls itself to see the welcome.
    Newcomer::WantTutorial();
    player.answers = Player::Answers::ASK;
    player.NewLife();
    EXPECT_THAT(player.Reads(), HasSubstr("Welcome"));
    const auto press = [&](const char* key) {
        player.Window().Draw();
        player.Window().PressKey(key);
        engine::Settle();
    };
    Steps seen;
    const char* keys[] = {"Return", "Space", "Tab"};
    // The first Return leaves the welcome. After that the number of steps seen picks the key: 1
    // gives Space, 2 gives Tab, 3 % 3 = 0 gives Return again, so each of the three has to carry
    // the tour on.
    for (press("Return"); Showing() && seen.size() < FTUE_SCREEN_COUNT; press(keys[seen.size() % std::size(keys)]))
        seen.push_back(*Showing());
    EXPECT_EQ(seen, FIRST_TOUR);
    EXPECT_EQ(Life().age, 0);
    press("Escape");
    press("Return");
    EXPECT_EQ(Life().age, 1);
}

TEST_F(Tutorial, AScreenReaderHearsEachCardWhereTheKeyboardIs) {
    engine::Settle();
    for (Patience patience; Showing(); patience.Wane(), player.Press("clickToContinueBtn")) {
        player.Window().Draw();
        const std::string heard = engine::reader::Transcript();
        // Only the first line of the transcript counts. With a single line, find gives npos and
        // substr takes it whole.
        EXPECT_THAT(heard.substr(0, heard.find('\n')),
                    AllOf(StartsWith("dialog \"" + Overlay()->titleText.Get() + ". "), EndsWith("\" focused")));
    }
}

TEST_F(Tutorial, EachTourComesAtItsAgeAndOnlyOnce) {
    FinishFirstTour();
    // Age, the step that opens the tour, a step that must occur in it, and the tab that it leaves
    // open.
    const std::tuple<int, FTUEScreenType, FTUEScreenType, PanelType> tours[] = {
        {4, TRAITS_TAB, TRAITS_ALLOCATE, PanelType::SKILLS},
        {6, HOBBY_TAB, HOBBY_TAB_SUBSCRIPTIONS, PanelType::HOBBY},
        {16, CAREER, CAREER, PanelType::CAREER},
        {17, ASSETS, ASSETS, PanelType::ASSETS}};
    for (const auto& [age, first, last, tab] : tours) {
        SCOPED_TRACE(age);
        Turn(age);
        EXPECT_FALSE(EventsManager::instance->IsAdvancing());
        const Steps seen = Walk(player);
        EXPECT_EQ(seen.at(0), first);
        EXPECT_THAT(seen, testing::Contains(last));
        EXPECT_TRUE(TabManager::instance->IsOpen(tab));
        // The result is dropped, since not every tour has to leave something to close.
        player.TryPress("closeBtn");
        // The same birthday once more: a tour that is already seen must stay away.
        Turn(age);
        EXPECT_FALSE(Showing());
    }
}

TEST_F(Tutorial, LeavesAllGoalsListed) {
    FinishFirstTour();
    player.Press("Feats");
    EXPECT_THAT(player.Reads(), HasSubstr("Genius"));
}

TEST_F(Tutorial, TakesNoTouchInItsFirstTwoSecondsAndThenOneOnWhatItPointsAt) {
    // The button itself works at once; the wait concerns touches on the lit place.
    Overlay()->clickToContinueBtn.Click();
    ASSERT_EQ(Showing(), ACHIEVEMENT_TAB);
    const auto tab = LitPlace();
    // LitPlace adds at most 0.1 s, so the first click comes before two seconds are over and must
    // change nothing. Another 0.3 s makes at least 2.1 s, and the same click counts.
    engine::RunFor(1.8);
    player.Window().Click(tab);
    EXPECT_EQ(Showing(), ACHIEVEMENT_TAB);
    engine::RunFor(0.3);
    player.Window().Click(tab);
    EXPECT_EQ(Showing(), ACHIEVEMENT_LIST);
    EXPECT_TRUE(TabManager::instance->IsOpen(PanelType::ACHIEVEMENT));
    EXPECT_EQ(Life().age, 0);
}

TEST_F(Tutorial, CoversNothingThatItPointsAtOnAPhoneOnItsSide) {
    constexpr double PAGE = 420;  // Beside it stands the house.
    player.Window().Resize(568, 320);
    for (const FTUEScreenType step : FIRST_TOUR) {
        SCOPED_TRACE(Overlay()->titleText.Get());
        const auto lit = LitPlace();
        const double top = player.Window().PlaceOf(Overlay()->titleText).value().y;
        const double bottom = player.Window().PlaceOf(Overlay()->clickToContinueBtn).value().y;
        const bool isWholePage = step == ACHIEVEMENT_LIST;
        // The light is clear of the card when it lies right of the page, above the title or below
        // the button. With the title at y 60 and the button at 200, a light at (200, 150) would be
        // covered. The list fills the page, so its middle can't avoid the card.
        EXPECT_TRUE(isWholePage || lit.x > PAGE || lit.y < top || lit.y > bottom);
        Walk(player, 1);
    }
}

TEST_F(Tutorial, LeavesTheShopToBeScrolledToItsEnd) {
    Walk(player, FIRST_TOUR.size() - 1);
    // Called for its moment of animation alone, so that the last step has moved its light before
    // the tour ends.
    LitPlace();
    Walk(player);
    ui::List& goods = ModalManager::instance->Find<LifePointShopModal>()->itemsList;
    const auto& last = goods.At<ShopItemListObj>(goods.Count() - 1);
    for (int swipe = 0; swipe < 6; swipe++) { player.Window().Swipe({225, 700}, {225, 300}); }
    // PlaceOf is empty for a button that is out of view, so this holds only if the list could be
    // scrolled down to its last row.
    EXPECT_TRUE(player.Window().PlaceOf(last.buyBtn));
}

TEST_F(Tutorial, DialogsWaitBehindItAndNoneIsLost) {
    Walk(player, FIRST_TOUR.size() - 1);
    const ModalPtr shop = Modals().Front(), help = Modals().CreateHelpModal(HelpModalType::HERO);
    const ModalPtr news = Modals().CreateBasicModal("News", "", "", {{OKAY}});
    // Gives both new dialogs the chance to push in front of the shop, which they must not take.
    // Afterwards they come in the order of their creation.
    engine::Settle();
    EXPECT_EQ(Modals().Front(), shop);
    Walk(player);
    EXPECT_TRUE(help->IsShowing());
    player.Press("confirmBtn");
    EXPECT_TRUE(news->IsShowing());
}

TEST_F(Tutorial, GoesOnWhereItWasAfterARestartAtAnyStep) {
    SaveDataManager::instance->Save(true);
    for (const FTUEScreenType step : FIRST_TOUR) {
        player.Restart();
        ASSERT_EQ(Showing(), step);
        if (step == LP_SHOP_PATH_ITEM) EXPECT_STREQ(Modals().Front()->Name(), "LifePointShopModal");
        if (step == ACHIEVEMENT_PATHS) EXPECT_TRUE(TabManager::instance->IsOpen(PanelType::ACHIEVEMENT));
        // No save is asked for after this, so each further round also shows that the step just
        // passed was kept.
        Walk(player, 1);
    }
    player.Restart();
    EXPECT_FALSE(player.HasDialog());
}

TEST_F(Tutorial, GivesWayToADeathAndGoesOnWhenTheNextLifeIsOldEnough) {
    FinishFirstTour();
    Turn(4);
    Walk(player, 1);
    EventsManager::instance->disableRandomDeath = false;
    EventsManager::instance->PlayerDeath();
    engine::Settle();
    ASSERT_TRUE(player.SeesDeath()) << player.Describe();
    player.NewLife();
    // The death cut the tour off at its second step. That step must not count as shown, and the
    // next life takes it up at 4 without repeating the first.
    EXPECT_FALSE(FTUEManager::IsFTUEShown(TRAITS_TAB_HEIGHT_WEIGHT));
    Turn(4);
    EXPECT_EQ(Showing(), TRAITS_TAB_HEIGHT_WEIGHT);
}

TEST_F(Tutorial, AnAccountFromBeforeItSeesNothingOfIt) {
    // An empty record stands for an account that has never heard of the tutorial. It has to be
    // written before the restart reads it, and then counts as having seen everything.
    Account().currFTUECompletion.clear();
    SaveDataManager::instance->SaveLifeAndAccount();
    player.Restart();
    EXPECT_FALSE(player.HasDialog());
    EXPECT_TRUE(FTUEManager::IsFTUEShown(ASSETS));
}

TEST_F(Tutorial, AGuideShowsItsTourAgainButOpensNoLockedTab) {
    const auto offered = [] { return HelpListModal::GenHelpTopicBtnDataList(false).size(); };
    EXPECT_EQ(offered(), 1);
    FinishFirstTour();
    EXPECT_EQ(offered(), 3);

    const auto openGuides = [&] {
        for (const char* button : {"settingsBtn", "helpBtn", "Visual Guides"}) player.Press(button);
    };
    openGuides();
    EXPECT_FALSE(player.TryPress("Careers"));
    player.Press("Basic Gameplay");
    // On the first launch these steps ran on into one another; as guides, MAIN and the achievement
    // steps are separate tours.
    EXPECT_THAT(Walk(player), ElementsAre(MAIN));
    openGuides();
    player.Press("Achievements");
    EXPECT_THAT(Walk(player),
                ElementsAre(ACHIEVEMENT_TAB, ACHIEVEMENT_LIST, ACHIEVEMENT_PATHS, ACHIEVEMENT_UNLOCKS_PATHS));

    FTUEManager::instance->ShowFTUEScreen(CAREER, true);
    EXPECT_THAT(Walk(player), IsEmpty());
}

TEST_F(Tutorial, EveryStepFindsItsControlInASmallAndAWideWindow) {
    SetAge(17);
    for (const auto& [width, height] : {std::pair(360, 300), {360, 560}, {1400, 800}}) {
        player.Window().Resize(width, height);
        for (const FTUETour& tour : FTUETours()) FTUEManager::instance->ShowFTUEScreen(tour.first, true);
        if (FTUEManager::IsFTUEShown(LP_SHOP)) FTUEManager::instance->ShowFTUEScreen(LP_SHOP, true);
        engine::Settle();
        // Tours may leave an ordinary dialog between them. It has no title among the steps, so it
        // is closed by its own button and skipped by the check below.
        for (Patience patience; player.HasDialog(); player.Press(Showing() ? "clickToContinueBtn" : "closeBtn")) {
            patience.Wane();
            if (!Showing()) continue;
            const auto [x, y] = LitPlace();
            EXPECT_TRUE(x > 0 && x < width && y > 0 && y < height)
                << Overlay()->titleText.Get() << " " << x << " " << y;
        }
    }
}

}  // namespace
