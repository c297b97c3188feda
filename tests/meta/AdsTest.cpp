/*
 * Follows ads from the request to the reward, first with the game's own posters and then with a
 * service whose answers the test holds back. SlowService hands out tasks for consent,
 * initialization and loading, and SlowAd one for closing; the test finishes them when it wants to.
 * Waiting code goes on while frames run, so finishing a task is followed by RunFrames or Settle
 * before the result is checked. Tests that don't call UseService get posters.
 */
#include "core/EventsManager.h"
#include "core/SecureGameData.h"
#include "engine/Device.h"
#include "engine/Loop.h"
#include "engine/Preferences.h"
#include "life/activities/misc/MiscManager.h"
#include "meta/ads/AdsHelper.h"
#include "meta/ads/PosterAds.h"
#include "online/RemoteConfigHelper.h"
#include "progression/achievements/AchievementManager.h"
#include "save/SaveDataManager.h"
#include "support/LifeTest.h"
#include "ui/home/HomeScreenManager.h"
#include "ui/modal/ModalManager.h"
#include "ui/widgets/LoadingSpinner.h"

#include <ctime>

using enum AdKind;
using enum AdsHelper::Reward;
using testing::ElementsAre;
using testing::HasSubstr;

namespace {

// Does nothing until the test says so.
struct SlowAd : Ad {
    // Keeps the callback without calling it, so that earning and closing can be reported apart, in
    // either order or not at all. The returned task shares its state with the member, which is why
    // a later closing.Finish reaches the caller.
    Task<bool> Show(std::function<void()> newOnEarned) override {
        onEarned = newOnEarned;
        return closing;
    }
    std::function<void()> onEarned;  // Set once it shows.
    Task<bool> closing;
};

// One object stands in for three services, so a test can see in one place what was asked of them.
struct SlowService : AdsService, ConsentService, AttributionService {
    bool Offers(AdKind) const override { return true; }
    // The comma stores the answer first and then returns the task, which stays open until the test
    // finishes it.
    Task<bool> Initialize(bool answer) override { return hasConsent = answer, initialization; }
    // Notes the kind and starts a new task for this request, so the result of an earlier load
    // cannot answer a later one.
    Task<std::shared_ptr<Ad>> Load(AdKind kind) override { return asked.push_back(kind), loading = {}; }
    Task<bool> RequestConsent() override { return consent; }
    void Start(const std::string& id, bool) override { installId = id; }

    // Answers the latest Load with an ad and returns it, for the test to report earning or
    // closing.
    std::shared_ptr<SlowAd> Deliver() {
        const auto ad = std::make_shared<SlowAd>();
        ad->height = 50;
        // Finishes a copy that shares the state, so loading itself may be replaced if the waiting
        // code asks for another ad meanwhile.
        Task(loading).Finish(ad);
        engine::RunFrames(2);
        return ad;
    }

    Task<bool> consent, initialization;
    Task<std::shared_ptr<Ad>> loading;
    std::vector<AdKind> asked;
    // Empty until Initialize is called, which tells "not asked yet" from a refusal.
    std::optional<bool> hasConsent;
    std::string installId;
};

struct Ads : LifeTest {
    // Puts a save on disk first, because several tests restart the game.
    Ads() { SaveDataManager::instance->Save(); }

    // With isReady false, consent and initialization stay open for the test to finish.
    void UseService(bool isReady = true) {
        helper.Start({service, service, service});
        if (!isReady) return;
        service->consent.Finish(true);
        service->initialization.Finish(true);
        engine::RunFrames(2);
        // Forgets what the start itself asked for, such as the banner, so that tests see just
        // their own requests.
        service->asked.clear();
    }

    AdsHelper& helper = *AdsHelper::instance;
    RemoteConfig& config = *RemoteConfigHelper::instance;
    const std::shared_ptr<SlowService> service = std::make_shared<SlowService>();
};

}  // namespace

TEST_F(Ads, APosterPaysAfterFiveSecondsAndNotWhenItIsClosed) {
    engine::device->isOnline = false;
    helper.RequestRewardVideo(LP);
    // Half a second short of the five that a poster takes, so closing it now must pay nothing.
    engine::RunFor(4.5);
    player.Front().Find<ui::Button>("closeBtn")->Click();
    engine::Settle();
    EXPECT_EQ(Account().lifePoints, 0);

    helper.RequestRewardVideo(LP);
    // A second request while the first poster is showing must not lead to a second reward.
    helper.RequestRewardVideo(LP);
    engine::RunFor(5.5);
    EXPECT_THAT(player.Reads(), HasSubstr("Knowledge"));
    // Restarts without pressing Okay: the 5 points must have been saved before the message is
    // answered.
    player.Restart();
    EXPECT_EQ(Account().lifePoints, 5) << "Once, and before the news of it was confirmed";
}

TEST_F(Ads, ThereAreTenPostersInTwoHours) {
    std::string longAgo;
    // Ten views, each 7201 seconds old and so one second past the two hours of 7200. If they still
    // counted, the first poster below would already be refused.
    for (int i = 0; i < 10; i++) longAgo += std::to_string(std::time(nullptr) - 7201) + " ";
    engine::Preferences::SetString(PosterAds::PREF_WATCHED, longAgo);
    for (int i = 0; i < 10; i++) {
        helper.RequestRewardVideo(LP);
        engine::RunFor(6);
        player.Press("Okay");
    }
    // The limit must outlast a restart, or restarting would give ten more posters.
    player.Restart();
    // Uses the instance and not the member helper, which was bound before the restart.
    AdsHelper::instance->RequestRewardVideo(LP);
    EXPECT_THAT(player.Reads(), HasSubstr("Limit: 10 Ads/2 Hours"));
    // Ten posters at 5 points each; the refused eleventh adds nothing.
    EXPECT_EQ(Account().lifePoints, 50);
}

TEST_F(Ads, PostersNeitherDelayTheStartNorKeepRoom) {
    config.useStartupAds = config.useAppOpen = config.useStartupInterstitial = true;
    // Done as soon as it returns, without a frame run, although the three start options are on.
    EXPECT_TRUE(helper.HandleAppStartAds().IsDone());
    EXPECT_FALSE(HomeScreenManager::instance->bannerPlaceholder.IsActive());
}

TEST_F(Ads, TheServiceGetsThePlayersAnswerAndTheBannerWaitsForIt) {
    UseService(false);
    engine::RunFor(60);
    // Checks that there is no answer at all: a minute without consent must not count as one.
    EXPECT_FALSE(service->hasConsent);
    service->consent.Finish(false);
    service->initialization.Finish(true);
    engine::RunFrames(2);
    // True just for a stored false; an empty optional would fail here.
    EXPECT_EQ(service->hasConsent, false);
    EXPECT_EQ(service->installId, "");
    EXPECT_THAT(service->asked, ElementsAre(BANNER));
    service->Deliver();
    // The room kept for the banner takes the height of the ad that Deliver made.
    EXPECT_EQ(HomeScreenManager::instance->bannerPlaceholder.Get(), 50);
}

TEST_F(Ads, ARewardThatFailsOrComesTooLatePaysNothingAndLeavesNoSpinner) {
    UseService();
    // No ad, an error while loading, an ad closed without a reward, and one that comes after the
    // wait has ended. They must look the same to the player.
    const std::function<void()> mishaps[] = {
        [&] { service->loading.Finish(nullptr); },
        [&] { service->loading.Fail(std::make_exception_ptr(std::runtime_error("no fill"))); },
        [&] { service->Deliver()->closing.Finish(false); },
        [&] {
            engine::RunFor(11);
            // An empty callback proves that the late ad was not shown.
            EXPECT_FALSE(service->Deliver()->onEarned);
        },
    };
    for (const auto& mishap : mishaps) {
        helper.RequestRewardVideo(LP);
        EXPECT_TRUE(LoadingSpinner::IsShowing());
        mishap();
        engine::Settle();
        EXPECT_FALSE(LoadingSpinner::IsShowing());
        EXPECT_THAT(player.Reads(), HasSubstr("No Rewards"));
        player.Press("Okay");
    }
    EXPECT_EQ(Account().lifePoints, 0);
}

TEST_F(Ads, ARewardThatIsReportedTwiceAfterTheCloseRevivesOnce) {
    UseService();
    SetAge(30);
    EventsManager::instance->PlayerDeath();
    engine::Settle();
    player.Press("anotherYearBtn");
    player.Press("Watch Ad");
    const auto ad = service->Deliver();
    ad->closing.Finish(true);
    engine::Settle();
    // Closing with true does not revive by itself; the player stays dead until the reward is
    // reported.
    ASSERT_TRUE(player.SeesDeath());
    ad->onEarned();
    // The second report must be ignored, or the same ad would count as two revivals.
    ad->onEarned();
    EXPECT_FALSE(player.HasDialog());
    EXPECT_EQ(Life().anotherYearsInitCount, 1);
}

TEST_F(Ads, TheStartWaitsOnlyForWhatItAskedForAndNeverWithoutEnd) {
    UseService();
    config.useStartupAds = true;
    config.useAppOpen = config.useStartupInterstitial = false;
    // With both kinds switched off there is nothing to wait for, even with a service that is
    // ready.
    EXPECT_TRUE(helper.HandleAppStartAds().IsDone());

    config.useAppOpen = config.useStartupInterstitial = true;
    Task<> start = helper.HandleAppStartAds();
    service->Deliver();
    // The ad is showing but doesn't report its close. The start still waits after 30 seconds and
    // has given up by 130.
    engine::RunFor(30);
    EXPECT_FALSE(start.IsDone());
    engine::RunFor(100);
    EXPECT_TRUE(start.IsDone()) << "The ad never said that it was closed";

    start = helper.HandleAppStartAds();
    // This time the app open ad doesn't load. Within 11 seconds the start turns to the
    // interstitial, and that is the request which Deliver answers.
    engine::RunFor(11);
    EXPECT_TRUE(service->Deliver()->onEarned);
    // Done although this ad has not closed.
    EXPECT_TRUE(start.IsDone());
    EXPECT_THAT(service->asked, ElementsAre(APP_OPEN, APP_OPEN, START_INTERSTITIAL));
}

TEST_F(Ads, AMovieCostsTheSightOfAPosterHoweverManyWereSeen) {
    SetAge(20);
    AchievementManager::instance->disableAchievements = true;  // So many films can open a career.
    // Twelve films, two more than the limit of ten posters, so a film that counted toward it would
    // be refused.
    for (int movie = 0; movie < 12; movie++) {
        Life().stats[Stat::happiness] = 50;
        MiscManager::instance->WatchMovie();
        engine::Settle();
        player.Press("Yes");
        EXPECT_FALSE(player.Look("closeBtn")) << "There is no film without it";
        EXPECT_EQ(Life().stats[Stat::happiness], 50);
        engine::RunFor(5.5);
        EXPECT_GT(Life().stats[Stat::happiness], 50);
        player.Press("Great!");
    }
    // A poster for points still starts after the films, so they used up none of its limit.
    helper.RequestRewardVideo(LP);
    EXPECT_THAT(player.Reads(), HasSubstr("Reward in 5 seconds"));
}

TEST_F(Ads, AMovieAnnouncesItsAdAndHoldsTheGameWhileThatLoads) {
    SetAge(20);
    UseService();
    MiscManager::instance->WatchMovie();
    engine::RunFrames(2);
    EXPECT_THAT(player.Reads(), HasSubstr("An Ad will be displayed"));
    ModalManager::instance->Front()->Answer(0);
    engine::RunFrames(2);
    EXPECT_TRUE(LoadingSpinner::IsShowing());
    const auto ad = service->Deliver();
    // The spinner goes when the ad arrives and not when it closes.
    EXPECT_FALSE(LoadingSpinner::IsShowing());
    ad->closing.Finish(true);
    engine::RunFrames(2);
    EXPECT_THAT(player.Reads(), HasSubstr("a great time at the movies"));
}

TEST_F(Ads, AnHeirSeesOneLessOftenThanANewLife) {
    UseService();
    helper.showInterstitialAd = true;
    for (int heir = 0; heir < 3; heir++) helper.HandleAdBetweenLives(true);
    EXPECT_EQ(service->asked.size(), 1);
    // Three heirs brought one ad. A new life and one more heir together bring just one further ad,
    // which makes two.
    for (const bool isHeir : {false, true}) helper.HandleAdBetweenLives(isHeir);
    EXPECT_EQ(service->asked.size(), 2);
}
