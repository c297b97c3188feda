// The frame of a life: its keys, its buttons, and that they can be reached in every window.
#include "core/EventsManager.h"
#include "core/GameController.h"
#include "core/stats/PlayerStatsManager.h"
#include "core/stats/PlayerStatsPanel.h"
#include "engine/Reader.h"
#include "engine/Sound.h"
#include "life/assets/renting/Renting.h"
#include "life/fame/socialmedia/Posts.h"
#include "progression/achievements/AchievementManager.h"
#include "progression/achievements/AchievementUtils.h"
#include "save/SaveDataManager.h"
#include "support/LifeTest.h"
#include "ui/AudioManager.h"
#include "ui/home/HomeScreenManager.h"
#include "ui/modal/ModalManager.h"
#include "ui/tabs/SideTab.h"

#include <regex>

using testing::HasSubstr;

namespace {

// The base constructor has already opened the home screen when the reference to it is taken.
struct HomeScreen : LifeTest {
    HomeScreen() { EventsManager::instance->disableGeneralEvents = true; }

    // Draws first, so that the key meets the controls as they are now, and settles afterwards, so
    // that the caller can check the result at once.
    void PressKey(const std::string& key) {
        player.Window().Draw();
        player.Window().PressKey(key);
        engine::Settle();
    }

    HomeScreenManager& screen = *HomeScreenManager::instance;
};

TEST_F(HomeScreen, TheStripFollowsStatsAndMoneyWithoutBeingTold) {
    const PlayerStatsPanelMin& strip = PlayerStatsManager::instance->playerStatsPanel->panelMin;
    Life().stats[Stat::happiness] = 7;
    // Only frames pass here. Calling UpdatePlayerStats would hide a strip that fails to notice the
    // change by itself.
    engine::RunFrames();
    EXPECT_EQ(strip.happinessSlider.Get(), 7);
    Life().money = 1200;
    engine::RunFrames();
    EXPECT_EQ(strip.moneyText.Get(), "$1,200");
}

TEST_F(HomeScreen, TheStripFitsASmallPhoneFromItsFirstPicture) {
    // The place found for the sum has to leave 40 to its right, so on this phone its x must stay
    // below 320.
    constexpr int WIDTH = 360, HALF_A_SUM = 40;
    player.Window().Resize(WIDTH, 640);
    Life().firstName = "Maximiliana-Wilhelmina";
    Life().money = 53926;
    // The long name and the sum must be in the save, because the restart draws its first picture
    // from there.
    SaveDataManager::instance->Save(true);
    player.Restart();
    const ui::Text& money = PlayerStatsManager::instance->playerStatsPanel->panelMin.moneyText;
    EXPECT_LT(player.Window().PlaceOf(money).value().x + HALF_A_SUM, WIDTH);
}

// Two keys bring two years. With a dialog open, Return answers the dialog instead and the age
// stays 2. The spinner and the blocker then each have to swallow Space while they are on, and let
// it through once they are off.
TEST_F(HomeScreen, SpaceAndReturnAgeUnlessSomethingIsInTheWay) {
    PressKey("Space");
    player.AnswerAll();
    PressKey("Return");
    player.AnswerAll();
    EXPECT_EQ(Life().age, 2);

    ModalManager::instance->CreateGenericConfirmModal("Post", "A letter came.");
    engine::Settle();
    PressKey("Return");
    EXPECT_FALSE(player.HasDialog());
    EXPECT_EQ(Life().age, 2);

    const std::function<void(bool)> obstacles[] = {[&](bool on) { screen.ToggleFullScreenSpinner(on); },
                                                   [&](bool on) { screen.ToggleFullScreenBlocker(on); }};
    for (const auto& toggle : obstacles) {
        const int age = Life().age;
        toggle(true);
        PressKey("Space");
        EXPECT_EQ(Life().age, age);
        toggle(false);
        engine::Settle();
        PressKey("Space");
        player.AnswerAll();
        EXPECT_EQ(Life().age, age + 1);
    }
}

// The cases run one after another on the same screen, without a reset: the second starts on the
// Skills page that the first opened, and the third begins by cancelling what the second left open.
TEST_F(HomeScreen, WhoHasGoneToAPageByKeyboardStaysThereWhateverAPressDoes) {
    SetAge(30);
    // Pays for the lesson and the journey in the cases below.
    Life().money = 1e5;
    AchievementManager::UpdateAchievement(AchievementUtils::BOATS, 10, true);
    const struct {
        std::vector<const char*> presses;
        const char* heard;
    } cases[] = {
        {{"Feats", "About me", "Skills"}, "pagetab \"Skills\" \\(selected\\) focused(.|\n)*notification"},
        {{"Music Skills", "Piano", "Take Lesson", "Okay"}, "button \"Piano\" [^\n]* focused"},  // The best come first.
        {{"Cancel", "Feats", "Claim"}, "(button|pagetab) [^\n]* focused"},                      // It goes.
        {{"Misc", "Travel", "Travel", "Continue"},
         "pagetab \"Diary\" \\(selected\\) focused(.|\n)*notification \"[^\n]*I traveled"},
    };
    for (const auto& [presses, heard] : cases) {
        player.Window().Settle();
        for (const char* control : presses) {
            engine::reader::Press(control);  // As Tab and Return do.
            player.Window().Settle();
        }
        EXPECT_THAT(engine::reader::Transcript(), testing::ContainsRegex(heard));
        // Return has to go to the control that has the keyboard. If the focus were lost, it would
        // press the door and the age would become 31.
        PressKey("Return");
        EXPECT_EQ(Life().age, 30) << heard;
    }

    // A click at the empty edge takes the keyboard away from the page, so the same key now adds a
    // year.
    player.Window().Click({1, 300});
    PressKey("Return");
    EXPECT_EQ(Life().age, 31) << "Who goes on with the mouse means the door";
}

// If the place on the old life's page survived, Return would go there and the new life would stay
// at 0.
TEST_F(HomeScreen, ANewLifeBeginsAtItsDoorWhereverTheKeyboardWas) {
    player.Window().Draw();
    engine::reader::Press("About me");
    engine::Settle();
    player.NewLife();
    // The fixture set this for the first life, so it is set once more before the new one lives its
    // first year.
    EventsManager::instance->disableGeneralEvents = true;
    PressKey("Return");
    EXPECT_EQ(Life().age, 1);
}

TEST_F(HomeScreen, AListThatOpensAgainHasTheKeyboardWhereItWas) {
    SetAge(25);
    // Counting up from 1000 gives each offer a size of its own, so its spoken line tells it from
    // the others.
    int sqft = 1000;
    for (const auto& offer : Homes::GenerateRentalProperties(Life())) {
        offer->house->aspects.clear();  // A ghost asks more.
        offer->house->sqft = sqft++;    // Two of one name are taken for each other.
    }
    Homes::ShowRentalProperties();
    // Presses the keys in turn and gives the line of the transcript that has the focus, or an
    // empty string if none has. Without keys it only tells where the keyboard is.
    const auto reach = [&](std::initializer_list<const char*> keys) {
        for (const char* key : keys) {
            PressKey(key);
            player.Window().Settle();
        }
        std::smatch reached;
        const std::string heard = engine::reader::Transcript();
        std::regex_search(heard, reached, std::regex("[^\n]* focused"));
        return reached.str();
    };
    // Going backwards from the start lands on an offer, far from where a newly opened list would
    // begin.
    const std::string last = reach({"Shift+Tab", "Shift+Tab", "Shift+Tab"});
    EXPECT_THAT(last, HasSubstr("sqft"));
    EXPECT_THAT(reach({"Return"}), HasSubstr("Negotiate"));
    // Escape closes only the offer's own dialog, and the list beneath must have the focus on the
    // same line again.
    EXPECT_EQ(reach({"Escape"}), last);

    const auto openAgain = [&] {
        Homes::ShowRentalProperties();
        player.Window().Settle();
    };
    EXPECT_THAT(reach({"Tab"}), HasSubstr("Cancel"));
    // Leaves the list through Cancel, the last control to have the focus. The list must still
    // remember the offer, not its own exit.
    reach({"Return"});
    openAgain();
    EXPECT_EQ(reach({}), last) << "Not on the way out";
    player.Window().Click({1, 300});
    reach({"Escape"});
    openAgain();
    EXPECT_THAT(reach({}), HasSubstr("dialog")) << "Who goes on with the mouse has forgotten it";
}

TEST_F(HomeScreen, ItsButtonsTakeATouchInEveryWindow) {
    SetAge(SocialMediaUtils::SOCIAL_MEDIA_MIN_AGE);
    // Gives these three buttons an action that opens a dialog, so that one check fits all the
    // buttons except the one that adds a year.
    for (const auto button :
         {&HomeScreenManager::lpShopBtn, &HomeScreenManager::smBtn, &HomeScreenManager::settingsBtn})
        screen.Offer(button, [] { ModalManager::instance->CreateGenericConfirmModal("Open", "Come in."); });
    // A long number makes its button wide, which is the harder case for a narrow window.
    screen.lpTopDisp = "12,345";
    engine::Window& window = player.Window();
    for (const auto& [width, height] : {std::pair(360, 300), {360, 560}, {568, 320}, {1400, 800}}) {
        window.Resize(width, height);
        for (ui::Button* button : {&screen.saveSettingsBtn, &screen.topTitleBtn, &screen.lpShopBtn, &screen.smBtn,
                                   &screen.settingsBtn, &screen.advanceBtn}) {
            SCOPED_TRACE(button->GetName());
            const int age = Life().age;
            const auto place = window.PlaceOf(*button);
            ASSERT_TRUE(place);
            window.Touch(*place);
            engine::Settle();
            // The advance button proves its touch by one more year, the others by a dialog.
            EXPECT_TRUE(button == &screen.advanceBtn ? Life().age == age + 1 : player.HasDialog());
            // A dialog left open would cover the next button and also pass its check.
            ModalManager::instance->DropAllModals();
            engine::Settle();
            window.Draw();
            window.Touch({1, double(height) / 2});  // Else the next touch is the second half of a double tap.
        }
    }
}

TEST_F(HomeScreen, InAWideLowWindowEachWindowOfTheHouseOpensAPageBesideIt) {
    // The windows of the house must lie in the rightmost 148: beyond x = 420 in the window 568
    // wide, and beyond 812 in the one 960 wide.
    constexpr double HOUSE = 148;
    SetAge(30);
    engine::Window& window = player.Window();
    for (const auto& [width, height] : {std::pair(568, 320), {960, 559}}) {
        window.Resize(width, height);
        for (int i = screen.sideTabs.Count() - 1; i >= 0; i--) {
            auto& tab = screen.sideTabs.At<SideTab>(i);
            SCOPED_TRACE(tab.tabBtn.Get());
            const auto place = window.PlaceOf(tab.tabBtn).value();
            EXPECT_GT(place.x, width - HOUSE);
            window.Touch(place);
            engine::Settle();
            EXPECT_TRUE(tab.toggledOverlay.IsActive());
        }
    }
}

// The pattern wants two things after each turn: the focus still on the fold's header, and "Piano"
// after it, which is there only while the fold is open.
TEST_F(HomeScreen, TurningThePhoneKeepsAnOpenFoldAndTheKeyboardsPlace) {
    SetAge(30);
    player.Press("Skills");
    player.Choose("tabButtons", "Skills");
    player.Window().Settle();
    engine::reader::Press("Music Skills");
    for (const auto& [width, height] : {std::pair(640, 360), {360, 640}, {568, 320}}) {
        player.Window().Resize(width, height);
        player.Window().Settle();
        EXPECT_THAT(engine::reader::Transcript(),
                    testing::ContainsRegex("\"Music Skills\"[^\n]* focused(.|\n)*\"Piano\""));
    }
}

// End scrolls the page down while the phone lies on its side. Back upright, "Eat a Meal" has to
// stand above y = 200; a page sent back to its top would show it further down.
TEST_F(HomeScreen, TurningThePhoneSendsNoPageBackToItsTop) {
    constexpr double TOP = 200;
    SetAge(30);
    player.Press("Hobby");
    player.Choose("tabButtons", "Activities");
    player.Window().Resize(640, 360);
    player.Window().Settle();
    PressKey("End");
    player.Window().Resize(360, 640);
    player.Window().Settle();
    EXPECT_LT(player.Window().PlaceOf(*player.Look("Eat a Meal")).value().y, TOP);
}

TEST_F(HomeScreen, AnEmptyPageCanBeFilledOnAPhoneThatLiesOnItsSide) {
    SetAge(30);
    // Friends and pets are removed so that their pages are empty and offer the button that fills
    // them.
    Life().friends.clear();
    Life().pets.clear();
    player.Window().Resize(640, 360);
    const struct {
        const char *tab, *page, *button;
    } cases[] = {{"Social", "Partner", "noPartnerFindLoveBtn"},
                 {"Social", "Children", "noChildAdoptBtn"},
                 {"Social", "Friends", "clubBtn"},
                 {"Social", "Pets", "adoptPetBtn"},
                 {"Assets", "Vehicles", "buyVehicleBtn"}};
    for (const auto& [tab, page, name] : cases) {
        SCOPED_TRACE(page);
        player.Press(tab);
        player.Choose("tabButtons", page);
        // Touches the place where the button is drawn, instead of pressing it by name, so a button
        // that lies out of reach fails the test.
        player.Window().Touch(player.Window().PlaceOf(*player.Look(name)).value());
        engine::Settle();
        EXPECT_TRUE(player.HasDialog());
        ModalManager::instance->DropAllModals();
        engine::Settle();
        player.Window().Touch({1, 180});  // Else the next touch is the second half of a double tap.
        // Goes back to the diary, so that each case starts from the same page.
        player.Press("Diary");
    }
}

// Opening the home screen compares the life's version with the game's. A difference brings the
// news, except in a beta, which shows its own mark and no dialog.
TEST_F(HomeScreen, TellsWhatIsNewToALifeOfAnotherVersionButNotInABeta) {
    Life().version = "0.1.0";
    screen.Open();
    engine::Settle();
    EXPECT_THAT(player.Reads(), HasSubstr("What's New"));
    player.AnswerAll();

    // Set again, so that the beta flag is all that differs from the first opening.
    Life().version = "0.1.0";
    GameController::instance->isBeta = true;
    screen.Open();
    engine::Settle();
    EXPECT_FALSE(player.HasDialog());
    EXPECT_THAT(player.Reads(), HasSubstr("BETA BUILD"));
}

}  // namespace
