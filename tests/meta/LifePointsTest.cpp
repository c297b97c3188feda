/*
 * Covers how life points are earned, spent and kept, with purchases both through the manager and
 * through the shop's own rows. The fixture begins with a life of age 30 that is already on disk,
 * so tests can put back an older life file or an older account and see what the next start makes
 * of it. A check after player.Restart therefore speaks of what was saved and not of what was in
 * memory.
 */
#include "core/EventsManager.h"
#include "core/SecureGameData.h"
#include "engine/Files.h"
#include "engine/Loop.h"
#include "meta/lifepoints/LifePointShopModal.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "meta/lifepoints/LpUtils.h"
#include "save/SaveDataManager.h"
#include "save/SaveFiles.h"
#include "save/SaveSlotUtils.h"
#include "support/LifeTest.h"
#include "ui/Pictures.h"
#include "ui/home/HomeScreenManager.h"
#include "ui/modal/ModalManager.h"

using enum LPItemType;
using namespace std::string_literals;
using testing::HasSubstr;

namespace {

struct LifePoints : LifeTest {
    LifePoints() {
        SetAge(30);
        // The slot is brought up to date before the save, and Settle lets the write end before a
        // test reads the file.
        SaveSlotUtils::UpdateCurrentSaveSlot();
        SaveDataManager::instance->SaveNow();
        engine::Settle();
    }

    // Each callback adds a word to outcomes, so the results of several purchases can be compared
    // in order as one string. Settle brings up the question or message before the test presses
    // anything.
    void Buy(LPItemType item) {
        LifePointsManager::instance->BuyItem(item, [this] { outcomes += "bought "; }, [this] { outcomes += "not "; });
        engine::Settle();
    }
    // Gives the path of a row as the player's presses need it, such as "itemsList.2". The shop
    // must be open, with the tab that holds the item chosen, because just the rows listed at that
    // moment are searched.
    std::string RowOf(const std::string& name) {
        ui::List& rows = ModalManager::instance->Find<LifePointShopModal>()->itemsList;
        for (int i = 0; i < rows.Count(); i++)
            if (rows.At<ShopItemListObj>(i).titleText.Get() == name) return "itemsList." + std::to_string(i);
        return "no such item";
    }
    static void DieWith(int points) {
        // The gain has to be set before the death, which pays it to the account.
        Life().currLPGain = points;
        EventsManager::instance->PlayerDeath();
        engine::Settle();
    }

    std::string outcomes;
};

}  // namespace

TEST_F(LifePoints, EveryItemHasAPicture) {
    // Goes through both tables of the shop and names the item whose picture is missing.
    for (const auto& table : {LpUtils::GetShopItems(), LpUtils::GetConsumables()})
        for (const LPItem& item : table) EXPECT_TRUE(Pictures::Find(item.iconPath)) << item.name;
}

TEST_F(LifePoints, AnItemIsPaidOnceAndOnlyWithEnough) {
    // One point short of the price of 15.
    LpUtils::ChangeLp(14, true);
    Buy(GHOST_VAC);
    EXPECT_THAT(player.Reads(), HasSubstr("Insufficient LP"));
    player.Press("Close");

    LpUtils::ChangeLp(1, true);
    Buy(GHOST_VAC);
    // Takes a point away between question and answer, so the price must be checked again when Buy
    // is pressed.
    LpUtils::ChangeLp(-1, true);
    player.Press("Buy");
    EXPECT_THAT(player.Reads(), HasSubstr("Insufficient LP")) << "The points went while the question was open";
    player.Press("Watch Ad");
    engine::RunFor(1);
    player.Press("Okay");
    // The 14 points that were left and 5 for the ad.
    EXPECT_EQ(HomeScreenManager::instance->lpTopDisp.Get(), "19");

    Buy(GHOST_VAC);
    player.Press("Buy");
    player.Restart();
    // The item is owned by now, so asking again must neither open a question nor take points: 19
    // less one payment of 15 leaves 4.
    Buy(GHOST_VAC);
    EXPECT_FALSE(player.HasDialog());
    EXPECT_TRUE(LpUtils::IsItemOn(GHOST_VAC));
    EXPECT_EQ(Account().lifePoints, 4);
    // Four calls of Buy leave three outcomes, two refusals and one purchase.
    EXPECT_EQ(outcomes, "not not bought ");
}

TEST_F(LifePoints, TheKeyToACareerSaysWhatElseThatAsksFor) {
    LpUtils::ChangeLp(100, true);
    // Cancels after reading, so that nothing is bought and the next question begins from the same
    // state.
    const auto question = [&](LPItemType key) {
        Buy(key);
        const std::string text = player.Reads();
        player.Press("Cancel");
        return text;
    };
    EXPECT_THAT(question(COACH_PATH), HasSubstr("Reach Coaching Level 20"));
    // Once the life has entered this career, the question has no further conditions to name.
    Life().enteredT2List.push_back(Tier2Type::SOCCER);
    EXPECT_THAT(question(COACH_PATH), testing::Not(HasSubstr("To use it")));
    // One year short of 18, so the age is listed as well, after the achievements.
    Life().age = 17;
    EXPECT_THAT(question(PODIUM), testing::ContainsRegex("Complete the achievements for Leader.*Reach age 18"));
}

TEST_F(LifePoints, OneOfTwoCareersIsFree) {
    // No points were added before, so the purchase below can succeed just because it is free.
    player.Press("lpShopBtn");
    const std::string free = ".freeBtn", emblem = RowOf("Emblem of Justice");
    EXPECT_TRUE(player.Look(emblem + free));
    player.Press(RowOf("Outlaw's Mask") + free);
    player.Press("Buy");
    player.Press("Okay");
    EXPECT_TRUE(LpUtils::HasItem(OUTLAW_MASK));
    // Owning an item and having it switched on are separate: after the purchase the row offers a
    // button to use it.
    EXPECT_FALSE(LpUtils::IsItemOn(OUTLAW_MASK));
    EXPECT_TRUE(player.Look(RowOf("Outlaw's Mask") + ".useBtn"));
    // Taking one of the two uses up the offer, and the other goes back to its price of 35.
    EXPECT_FALSE(player.Look(emblem + free));
    player.Press(emblem + ".buyBtn");
    EXPECT_THAT(player.Reads(), HasSubstr("Cost: 35 LP"));
}

TEST_F(LifePoints, TheShopSellsAndItsSwitchAsksFirst) {
    LpUtils::ChangeLp(185, true);
    player.Press("lpShopBtn");
    player.Choose("tabButtons", "Support Items");
    // Looked up after the tab is chosen, as the row number belongs to the list now showing.
    const std::string broker = RowOf("Real Estate Broker");
    EXPECT_EQ(player.Shows(broker + ".buyCostText"), "25");
    // Buys, confirms, closes the message and declines to activate, which leaves the item owned but
    // inactive. The suffix s makes the entries strings like the first, so that the list has one
    // type.
    for (const std::string& press : {broker + ".buyBtn", "Buy"s, "Okay"s, "Cancel"s}) player.Press(press);
    EXPECT_EQ(player.Shows(broker + ".toggleText"), "Inactive");
    const std::string eye = RowOf("All-Seeing Eye");
    player.Press(eye + ".buyBtn");
    player.Press("Buy");
    player.Press("Okay");
    player.Press("Activate");
    EXPECT_FALSE(player.Look(eye + ".buyBtn"));
    EXPECT_EQ(player.Shows(eye + ".toggleText"), "Active");
    // 185 less 25 for the broker leaves 160, and the eye takes 150 of that.
    EXPECT_EQ(Account().lifePoints, 10);

    player.Press(eye + ".useToggle");
    // The switch must go back to on when the question is cancelled, as the item stays active.
    player.Press("Cancel");
    EXPECT_EQ(player.Shows(eye + ".useToggle"), "[on]");
    player.Press(eye + ".useToggle");
    player.Press("Disable");
    // After the restart the item is still owned but off, so both facts were saved.
    player.Restart();
    EXPECT_TRUE(LpUtils::HasItem(ALL_SEEING_EYE));
    EXPECT_FALSE(LpUtils::IsItemOn(ALL_SEEING_EYE));
}

TEST_F(LifePoints, TheShopShowsItsHeadHoweverThePhoneIsTurned) {
    constexpr double BELOW_THE_TITLE = 60;
    engine::Window& window = player.Window();
    window.Resize(640, 360);
    player.Press("lpShopBtn");
    // The shop is opened in landscape and then turned upright and back to a smaller landscape, so
    // the layout has to follow while it is open.
    for (const auto& [width, height] : {std::pair(640, 360), {360, 640}, {568, 320}}) {
        window.Resize(width, height);
        window.Settle();
        const auto shop = ModalManager::instance->Find<LifePointShopModal>();
        // Measured from the close button, which stands in the title, and allowed to be 8 off.
        EXPECT_NEAR(window.PlaceOf(shop->helpBannerBtn).value().y,
                    window.PlaceOf(shop->closeBtn).value().y + BELOW_THE_TITLE, 8);
    }
}

TEST_F(LifePoints, ALifeWhoseDeathWasNotSavedDoesNotPayAgain) {
    const engine::Path file = SaveFiles::OfLife(0).path;
    // The life as it was before the death, to be put back later as if the death had not reached
    // the disk.
    const std::string alive = engine::ReadFile(file).value();
    DieWith(3);
    player.Quit();
    // Written after quitting, so that a save on the way out cannot replace it. The account on disk
    // keeps its 3 points.
    engine::WriteFile(file, alive);
    player.Restart();
    ASSERT_FALSE(Life().isDead);
    // The same life dies a second time. The account must know that it was paid already, or there
    // would be 6 points.
    DieWith(3);
    EXPECT_EQ(Account().lifePoints, 3);
}

TEST_F(LifePoints, ADeathThatTheAccountMissedIsPaidAtTheNextStart) {
    const SecureGameData before = Account();
    DieWith(3);
    // The opposite case: the life on disk is dead, while the account saved alone below knows
    // nothing of the 3 points.
    Account() = before;
    SaveDataManager::instance->SaveSecureOnly();
    // The first start pays what is owed, and the second must not pay it again.
    for (int start = 0; start < 2; start++) {
        player.Restart();
        EXPECT_EQ(Account().lifePoints, 3);
    }
}

TEST_F(LifePoints, TheDeadWithoutPointsCanWatchAnAd) {
    DieWith(0);
    player.Press("anotherYearBtn");
    player.Press("Buy");
    // Without points, buying leads to a message, and closing that must bring back the death screen
    // with its other ways out.
    player.Press("Close");
    ASSERT_TRUE(player.SeesDeath());
    player.Press("anotherYearBtn");
    player.Press("Watch Ad");
    engine::RunFor(1);
    EXPECT_FALSE(player.HasDialog());
    // The revival must have been saved, or the restart would bring back the dead life.
    player.Restart();
    EXPECT_FALSE(Life().isDead);
    EXPECT_EQ(EventsManager::CalcAnotherYearCost(), 10);
}
