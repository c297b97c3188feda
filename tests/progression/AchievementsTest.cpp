/*
 * Checks the goals from the static table through to the panel: that each can be finished, how
 * progress is counted, announced, saved and paid for, and how the rows are sorted, filtered and
 * scrolled. The tests feed progress in through Add and Set, or through changes to the life itself,
 * then read the result from the manager, the banner or the panel. The fixture first lets the
 * newborn's own announcements pass, so that a banner seen later comes from the test. Changes often
 * need the loop to settle before the panel shows them.
 */
#include "core/GameController.h"
#include "core/SecureGameData.h"
#include "core/actions/MoneyChange.h"
#include "core/stats/StatChange.h"
#include "engine/Loop.h"
#include "life/people/children/Child.h"
#include "progression/achievements/AchievementManager.h"
#include "progression/achievements/AchievementPanel.h"
#include "progression/achievements/AchievementUtils.h"
#include "save/SaveDataManager.h"
#include "support/Badges.h"
#include "support/LifeTest.h"
#include "ui/AppScreen.h"
#include "ui/Pictures.h"
#include "ui/modal/AchievementPopupModal.h"
#include "ui/tabs/TabManager.h"
#include "util/Errors.h"
#include "util/ZtUtils.h"

#include <regex>

using namespace AchievementUtils;

namespace {

struct Achievements : LifeTest {
    // What the newborn has reached is told and gone.
    Achievements() {
        SaveDataManager::instance->Save();
        engine::Settle();
    }

    // Adds to the progress, while Set puts a new value in its place. Both return whether the
    // progress moved, which it does not for an unknown key, a step backwards or a finished goal.
    static bool Add(const std::string& key, double value) {
        return AchievementManager::UpdateAchievement(key, value, true);
    }
    static bool Set(const std::string& key, double value) {
        return AchievementManager::UpdateAchievement(key, value, false);
    }

    static AchievementPopupModal* Banner() {
        ui::List& overlays = AppScreen::instance->overlays;
        for (int i = 0; i < overlays.Count(); i++)
            if (auto* banner = dynamic_cast<AchievementPopupModal*>(overlays.GetRow(i).get()))
                return banner->IsActive() ? banner : nullptr;
        return nullptr;
    }

    static AchievementPanel& Panel() {
        return *TabManager::instance->GetPanel<AchievementPanel>(PanelType::ACHIEVEMENT);
    }
    static std::string RowOf(const std::string& key) {
        const auto& keys = Panel().shownKeys;
        // Rows are numbered from 1 and keys from 0, so the third key is "achievementList.3". A key
        // that is not shown gives a number one past the last row.
        return "achievementList." + std::to_string(1 + std::ranges::find(keys, key) - keys.begin());
    }

    // The titles of all that are waiting, as they come.
    static std::vector<std::string> Announced() {
        std::vector<std::string> titles;
        // Looks twice a second until no banner is left. A title that is still up at the next look
        // is noted once, so two goals in a row with the same title would count as one.
        for (Patience patience; Banner(); patience.Wane(), engine::RunFor(0.5))
            if (titles.empty() || titles.back() != Banner()->titleText.Get())
                titles.push_back(Banner()->titleText.Get());
        return titles;
    }
};

using Titles = std::vector<std::string>;

// "Reach rank 1,000 on 3 charts" has 1000 and 3.
std::vector<double> NumbersIn(std::string text) {
    // Without this "1,000" would be read as 1 and 0. A decimal point still splits a number: "2.5"
    // gives 2 and 5.
    std::erase(text, ',');
    std::vector<double> numbers;
    const std::regex digits("[0-9]+");
    for (std::sregex_iterator each(text.begin(), text.end(), digits), end; each != end; ++each)
        numbers.push_back(std::stod(each->str()));
    return numbers;
}

}  // namespace

TEST_F(Achievements, EveryOneHasWordsAndAPictureAndCanBeFinished) {
    // Every tier in the table is reached below, and none of them needs a banner here.
    AchievementManager::instance->hideAchievementMsg = true;
    size_t tierCount = 0;
    for (const auto& [key, tiers] : GetStaticAchievementsMap()) {
        SCOPED_TRACE(key);
        EXPECT_TRUE(tiers.size() == 1 || tiers.size() == 3);
        tierCount += tiers.size();
        for (size_t i = 0; i < tiers.size(); i++) {
            EXPECT_FALSE(tiers[i].title.empty());
            EXPECT_TRUE(Pictures::Find(tiers[i].iconPath));
            if (i > 0) {
                EXPECT_NE(tiers[i].description, tiers[i - 1].description);
                // Only the tiers before this one have been reached so far, so the goal as a whole
                // must still be open.
                EXPECT_FALSE(AchievementManager::IsCompleted(key));
            }
            Set(key, tiers[i].maxProgress);
        }
        EXPECT_TRUE(AchievementManager::IsCompleted(key));
    }
    EXPECT_EQ(GetStaticAchievementsMap().size(), 193)
        << "No goal may get lost. Is one new? Then write that number here.";
    EXPECT_EQ(tierCount, 419) << "Likewise";
    EXPECT_TRUE(IsAllLeaderAchievementsComplete());
}

TEST(AchievementTable, AsksForTheNumberThatItCounts) {
    for (const auto& [key, tiers] : GetStaticAchievementsMap())
        for (size_t i = 0; i < tiers.size(); i++) {
            const std::string& text = tiers[i].description;
            const double counted = tiers[i].maxProgress;
            const std::vector<double> numbers = NumbersIn(text);
            const auto says = [&](const char* words) { return std::regex_search(text, std::regex(words)); };
            // "Make a video with a quality of 100"
            const bool isOne = counted == 1 && says("\\b(an?|any|age)\\b");
            // "Get married", or "Reach rank 10" as the second of three
            const bool isStep = counted == i + 1 && (numbers.empty() || says("\\b(rank|top)\\b"));
            // "Reach max level"
            const bool isEnd = numbers.empty() && says("\\b(max|maximum|both|every|position|first time)\\b");
            // The count has to be in the text unless one of the three exceptions fits. "Reach rank
            // 10" as the second tier counts to 2, which is not among its numbers {10}, but 2 is i
            // + 1 and the text says "rank", so it passes.
            EXPECT_TRUE(ZtUtils::Contains(numbers, counted) || isOne || isStep || isEnd)
                << fmt::format("{} counts to {}, but its text says \"{}\". ", key, counted, text)
                << "Write that number there, in digits, or \"a\" or \"any\" where it counts one.";
        }
}

TEST_F(Achievements, EachTierIsAnnouncedOnceAndStaysAcrossARestart) {
    // The tiers end at 1, 5 and 10. Seven cars pass two of them in one step, and each is announced
    // in turn.
    EXPECT_TRUE(Add(CARS, 7));
    EXPECT_EQ(Announced(), (Titles{"Car Owner", "Parking Is a Problem"}));
    EXPECT_FALSE(Add(CARS, 0));
    EXPECT_FALSE(Add(CARS, -3));
    // From 7 to 8 is progress, but it reaches no new tier, so nothing is announced.
    EXPECT_TRUE(Add(CARS, 1));
    EXPECT_EQ(Announced(), Titles{});

    engine::Settle();
    player.Restart();
    EXPECT_EQ(AchievementManager::GetProgress(CARS), 8);
    // A lower value is turned down, so having fewer cars later takes nothing away.
    EXPECT_FALSE(Set(CARS, 2));
    // Tiers are counted from 0, so 1 is the second.
    EXPECT_EQ(GetAchievement(CARS).GetMaxCompletedTier(), 1);
    EXPECT_TRUE(Add(CARS, 50));
    EXPECT_EQ(Announced(), Titles{"Personal Traffic Jam"});
    // 8 and 50 would make 58, but progress stops at the last threshold. From there on nothing more
    // is accepted.
    EXPECT_EQ(AchievementManager::GetProgress(CARS), 10);
    EXPECT_FALSE(Add(CARS, 1));
}

TEST_F(Achievements, BadKarmaIsReachedByFalling) {
    Set(KARMA_BAD, 50);
    // Here falling is progress: -49 is accepted after 50, which CARS would refuse. It is not yet
    // low enough, while -80 is.
    EXPECT_TRUE(Set(KARMA_BAD, -49));
    EXPECT_FALSE(AchievementManager::IsCompleted(KARMA_BAD));
    Set(KARMA_BAD, -80);
    EXPECT_TRUE(AchievementManager::IsCompleted(KARMA_BAD));
}

TEST_F(Achievements, AnUnknownKeyOrNoNumberIsAnError) {
    EXPECT_FALSE(Add("CARZ", 1));
    // Not a number must be refused before it is stored, since every later comparison with it would
    // be false.
    EXPECT_FALSE(Set(CARS, std::nan("")));
    EXPECT_EQ(Errors::TakeReported().size(), 2);
    EXPECT_EQ(AchievementManager::GetProgress(CARS), 0);
}

TEST_F(Achievements, ASavedGoalIsFittedToAChangedTable) {
    const auto tiers = [](std::vector<double> thresholds) {
        Tiers all;
        for (const double threshold : thresholds) all.push_back({.maxProgress = threshold});
        return all;
    };
    // A goal that was finished at 5 under an older table.
    const Achievement saved{.currentProgress = 5, .isCompleted = true, .modalShown = true};

    // All thresholds now lie above the saved 5. The progress is kept as it was, and no tier beyond
    // the first may count as reached.
    const auto grown = SyncWithStaticData(tiers({8, 9, 10}), &saved);
    EXPECT_EQ(grown->GetMaxCompletedTier(), 0);
    EXPECT_EQ(grown->GetDisplayTier().currentProgress, 5);

    // Now 5 reaches the second of three tiers. The saved goal was already announced, but that must
    // not carry over to a tier that is new.
    const auto eased = SyncWithStaticData(tiers({1, 5, 10}), &saved);
    EXPECT_EQ(eased->GetMaxCompletedTier(), 1);
    EXPECT_FALSE(eased->nextTier->modalShown) << "A new tier is still to be announced";
    // The other way round: three tiers shrink to one, which 5 has long passed, so the goal is
    // finished.
    EXPECT_TRUE(SyncWithStaticData(tiers({1}), eased.get())->AchievementCompleted());
}

TEST_F(Achievements, AFinishedOnePaysOnceAndGoesToTheEnd) {
    // Leaves only the four goals below with any progress, which makes the order of the first rows
    // predictable.
    Account().achievements.clear();
    Add(CARS, 6);
    Add(BOATS, 10);
    Add(TRAVEL, 2);
    Set(WEDDING, 1);
    player.Press("Feats");
    EXPECT_EQ(Keys(Panel().shownKeys.begin(), Panel().shownKeys.begin() + 4), (Keys{BOATS, WEDDING, TRAVEL, CARS}));
    // Six cars have passed two tiers, but only a goal with all its tiers done can be claimed.
    EXPECT_FALSE(player.Look(RowOf(CARS) + ".claimBtn"));

    player.Press(RowOf(BOATS) + ".claimBtn");
    // Neither a second claim nor one for an unfinished goal may pay, so the count below stays at
    // 1.
    AchievementManager::instance->ClaimAchievementLP(BOATS);
    AchievementManager::instance->ClaimAchievementLP(CARS);
    EXPECT_EQ(Panel().shownKeys.back(), BOATS);
    EXPECT_EQ(Panel().banner->lpText.Get(), fmt::format("1/{}", GetStaticAchievementsMap().size()));
    player.Restart();
    // The wedding is finished and still unclaimed, so the badge has to be there after the restart.
    EXPECT_TRUE(HasBadge("Feats"));
    AchievementManager::instance->ClaimAchievementLP(BOATS);
    EXPECT_EQ(Account().lifePoints, 1);
}

TEST_F(Achievements, ARowBrowsesBackButNoFurtherThanItsFirstOpenTier) {
    Add(CARS, 2);
    player.Press("Feats");
    const auto progress = [&](const char* key = CARS) { return player.Shows(RowOf(key) + ".progressText"); };
    // Two cars have finished the tier of 1, so the row opens at the next one, and there is nothing
    // further to the right.
    EXPECT_EQ(progress(), "2/5");
    EXPECT_FALSE(player.TryPress(RowOf(CARS) + ".rightBtn"));
    player.Press(RowOf(CARS) + ".leftBtn");
    EXPECT_EQ(progress(), "1/1");
    player.Press(RowOf(CARS) + ".rightBtn");

    // Progress that is made behind another filter is there on coming back.
    player.Choose("filterButtons", "Hero");
    // The row is not on show at this moment, so coming back has to read the progress afresh.
    Add(CARS, 1);
    player.Choose("filterButtons", "All");
    EXPECT_EQ(progress(), "3/5");
    Set(MONEY, 2855.76);
    engine::Settle();
    // The fraction is cut off and not rounded, which would give 2,856.
    EXPECT_EQ(progress(MONEY), "2,855/1m");
}

TEST_F(Achievements, AFilterShowsWhatUnlocksItsCareerAndThenItsOwnOnce) {
    player.Press("Feats");
    // Of several tiers, a door asks for the last.
    player.Choose("filterButtons", "CEO");
    EXPECT_THAT(player.Reads(), testing::HasSubstr("Reach EVP position in any job"));
    player.Choose("filterButtons", "All");
    EXPECT_THAT(player.Reads(), testing::HasSubstr("Get your first job"));
    player.Choose("filterButtons", "Hero");
    // While the career is locked, the filter lists only what opens it. Once that is done, the
    // career's own goals appear.
    EXPECT_EQ(Panel().shownKeys, Keys{KARMA_GOOD});
    EXPECT_THAT(player.Reads(), testing::HasSubstr("Complete 1 achievement to unlock career"));
    Set(KARMA_GOOD, 50);
    engine::Settle();
    EXPECT_EQ(Panel().shownKeys.size(), 7);

    AchievementManager::DebugCompleteAllAchievementsInList(SportAchievement::Amateur::Soccer::GetAll());
    Panel().HandleFilterClick(GetFilterT2TypeIndex(Tier2Type::SOCCER));
    // A goal that both opens the career and belongs to it must be listed once, or the number would
    // be higher.
    EXPECT_EQ(Panel().shownKeys.size(), 17);
}

TEST_F(Achievements, TheBannerLeadsToItsRowEvenWhenItsCareerIsLocked) {
    Add(SportAchievement::Pro::PRO_TEAM_CONTRACT_FAIL, 1);
    Banner()->btn.Click();
    ASSERT_TRUE(TabManager::instance->IsOpen(PanelType::ACHIEVEMENT));
    // The scroll position counts rows from 1 and the keys count from 0, hence the - 1.
    EXPECT_EQ(Panel().shownKeys.at(Panel().achievementList.GetScroll().index - 1),
              SportAchievement::Pro::PRO_TEAM_CONTRACT_FAIL);
}

TEST_F(Achievements, TheTabsBadgeLeadsToWhatCanBeClaimed) {
    const auto comeBackFromDiary = [this] {
        player.Press("Diary");
        player.Press("Feats");
        return Panel().banner->filterButtons.Get();
    };
    player.Press("Feats");
    const int hero = GetFilterT2TypeIndex(Tier2Type::HERO);
    Panel().HandleFilterClick(hero);
    // With nothing to claim, the filter that the player chose is kept.
    EXPECT_EQ(comeBackFromDiary(), hero);

    player.Press("Diary");
    StatChange::ChangeStat(Stat::karma, -100);
    // The change of karma is followed by this call before the goal is looked at, here as in
    // TheLifeReportsItsOwn.
    StatChange::PrintStatChanges();
    engine::Settle();
    player.Press("Feats");
    // Something can be claimed now, so coming back drops the hero filter for the first one and
    // scrolls to the top, where the finished goal stands.
    EXPECT_EQ(Panel().banner->filterButtons.Get(), 0);
    EXPECT_EQ(Panel().shownKeys.front(), KARMA_BAD);
    EXPECT_EQ(Panel().achievementList.GetScroll().index, 1);

    // Who has seen it may look at something else, and turn the phone.
    engine::Window& window = player.Window();
    const ui::Button& claim = Panel().achievementList.At<AchievementListObj>(1).claimBtn;
    window.Resize(640, 360);
    // Scrolls the claim button out of view. Turning the window back must not jump to it again, so
    // it has no place afterwards.
    window.TurnWheel(window.PlaceOf(claim).value(), 20);
    window.Settle();
    window.Resize(360, 640);
    EXPECT_FALSE(window.PlaceOf(claim));
    Panel().HandleFilterClick(hero);
    // The goal is still unclaimed, but it has been seen, so this time the filter stays.
    EXPECT_EQ(comeBackFromDiary(), hero);
}

TEST_F(Achievements, OnAPhoneOnItsSideTheHeadStaysAboveWhatCanBeClaimed) {
    engine::Window& window = player.Window();
    // Three finished goals, one for each window size below. A claimed one goes to the end, so row
    // 1 holds the next one in every round.
    for (const char* key : {HEALTH, INTELLIGENCE, FIRED}) Set(key, 100);
    engine::Settle();
    window.Resize(640, 360);
    player.Press("Feats");
    for (const auto& [width, height] : {std::pair{640, 360}, {360, 560}, {568, 320}}) {
        window.Resize(width, height);
        window.Settle();
        // Only in a wide window does the head have to keep its place at the top; in the tall one
        // it is not checked.
        if (width > height) EXPECT_NEAR(window.PlaceOf(Panel().banner->helpButton).value().y, 32, 4);
        const auto claim = window.PlaceOf(Panel().achievementList.At<AchievementListObj>(1).claimBtn).value();
        EXPECT_LT(claim.y, height);
        window.Click(claim);
        window.Settle();
    }
    EXPECT_EQ(Panel().banner->lpText.Get(), fmt::format("3/{}", GetStaticAchievementsMap().size()));
}

TEST_F(Achievements, TheLifeReportsItsOwn) {
    MoneyChange::ChangeMoney(2'000'000);
    // Two million reach the second tier, index 1, but not the third.
    EXPECT_EQ(GetAchievement(MONEY).GetMaxCompletedTier(), 1);

    StatChange::ChangeStat(Stat::karma, -100);
    StatChange::PrintStatChanges();
    EXPECT_TRUE(AchievementManager::IsCompleted(KARMA_BAD));

    constexpr std::pair<Stat, const char*> GOALS[] = {{Stat::appearance, APPEARANCE},
                                                      {Stat::charisma, CHARISMA},
                                                      {Stat::intelligence, INTELLIGENCE},
                                                      {Stat::health, HEALTH},
                                                      {Stat::karma, KARMA_GOOD}};
    // Wipes the progress made above, since a goal ignores values below what it already has.
    Account().achievements.clear();
    // The stats get 40 to 44, a different figure each, so that two goals that were mixed up would
    // show.
    for (int figure = 40; const auto& [stat, key] : GOALS) Life().stats[stat] = figure++;
    AchievementManager::CheckStatAchievements();
    for (const auto& [stat, key] : GOALS) EXPECT_EQ(AchievementManager::GetProgress(key), Life().stats[stat]) << key;

    const auto child = Child::Create(Gender::any, nullptr, false, 9);
    // The child comes to the top, drops and comes back. It is the same child, so it counts once.
    for (const int change : {100, -10, 100}) child->ChangeCloseness(change);
    EXPECT_EQ(AchievementManager::GetProgress(CHILD_CLOSE_MAX), 1);
}
