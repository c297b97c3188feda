// What lies behind the cog: options, other lives, the ways to the makers, gift codes and cheats. And notifications.
#include "BuildSettings.h"
#include "core/SecureGameData.h"
#include "core/actions/Telling.h"
#include "engine/Device.h"
#include "engine/Http.h"
#include "engine/Sound.h"
#include "life/assets/vehicles/VehicleUtils.h"
#include "meta/notifications/NotificationsManager.h"
#include "meta/settings/SettingsManager.h"
#include "online/DeveloperSignIn.h"
#include "online/RemoteConfigHelper.h"
#include "save/SaveTest.h"
#include "ui/AppScreen.h"

namespace {

using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;
using namespace ZtUtils;

struct Settings : SaveTest {
    // Drops whatever an earlier step left open, so that the settings button can be reached from
    // any state.
    void Open(const char* button) {
        Telling::Modals().DropAllModals();
        player.Press("settingsBtn");
        player.Press(button);
    }
};

// A store that notes each call in order. CanShare is true, which lets the share button lead
// somewhere.
struct Phone : StoreFront {
    bool CanShare() const override { return true; }
    void Share(const std::string& text) override { asked.push_back(text); }
    void ShowStorePage() override { asked.push_back("page"); }
    void RequestRating() override { asked.push_back("rating"); }
    std::vector<std::string> asked;
};

TEST_F(Settings, EveryOptionHoldsAtOnceAndAfterARestart) {
    // Switch, preference key and first state. Units and performance start off and the others on,
    // so a press must turn each one to its opposite.
    const std::tuple<const char*, const char*, bool> options[] = {
        {"vibrationSwitch", PREF_VIBRATIONS, true},    {"modalSwitch", PREF_MODALS, true},
        {"loveSwitch", PREF_LOVE_ENCOUNTER, true},     {"driverSwitch", PREF_DRIVERS_TEST, true},
        {"animationsSwitch", PREF_ANIMATIONS, true},   {"unitsSwitch", PREF_UNITS, false},
        {"performanceSwitch", PREF_PERFORMANCE, false}};
    Open("gameOptionsBtn");
    for (const auto& [name, key, isOnAtFirst] : options) {
        EXPECT_EQ(IsPrefOn(key), isOnAtFirst) << name;
        player.Press(name);
        EXPECT_NE(IsPrefOn(key), isOnAtFirst) << name;
    }
    player.Choose("bgmSlider", "0");
    player.Choose("sfxSlider", "100");
    // Effects that must come without a restart: performance mode lowers the frame rate, and the
    // screens stop animating.
    EXPECT_EQ(engine::device->frameRate, 30);
    EXPECT_FALSE(AppScreen::instance->animates.Get());
    EXPECT_EQ(engine::sound->musicVolume, 0);

    // From here on, what is shown can come just from saved preferences.
    Restart();
    Open("gameOptionsBtn");
    for (const auto& [name, key, isOnAtFirst] : options)
        EXPECT_EQ(player.Shows(name), isOnAtFirst ? "[off]" : "[on]") << name;
    EXPECT_EQ(engine::sound->musicVolume, 0);
    EXPECT_EQ(player.Shows("sfxSlider"), "100");
}

TEST_F(Settings, SwitchingAsksFirstAndKeepsWhatWasNotSavedYet) {
    BeginLife("Bo", 1);
    // Changed in memory alone. The switch has to save this life before it loads the other.
    Life().money = 77;
    Open("switchLifeBtn");
    player.Press("Ada Obi");
    EXPECT_THAT(player.Reads(), HasSubstr("switch to your life as Ada Obi?\n\nAge: 0\nGeneration: 1"));
    player.Press("Cancel");
    // Cancelling keeps the current life and leaves the list open, so the same row can be pressed
    // again.
    EXPECT_EQ(Life().firstName, "Bo");
    player.Press("Ada Obi");
    player.Press("Switch");
    EXPECT_EQ(Life().firstName, "Ada");
    EXPECT_FALSE(player.HasDialog());
    // Read from the file of slot 1, since the life in memory is Ada's by now.
    EXPECT_EQ(LifeOnDisk(1)->money, 77);
}

TEST_F(Settings, OfferOnlyWhatLeadsSomewhere) {
    player.Press("settingsBtn");
    // Without a store or community pages behind them, these buttons must not be there.
    for (const char* button : {"shareGameBtn", "giftCodeBtn", "linkBtn"}) EXPECT_FALSE(player.Look(button)) << button;

    const auto phone = std::make_shared<Phone>();
    SettingsManager::instance->store = phone;
    SettingsManager::instance->communityPages = {{"Forum", "https://forum.example"}};
    // The first three end as links. Sharing goes to the phone, which notes the text it was given.
    for (const char* button : {"Forum", "feedbackBtn", "rateUsBtn", "shareGameBtn"}) Open(button);
    // With the new ratings, the same button asks the store for its page and opens no further link,
    // so "page" is noted while the list of links stays at three.
    RemoteConfigHelper::instance->useNewRatings = true;
    Open("rateUsBtn");
    EXPECT_THAT(engine::device->openedLinks,
                ElementsAre("https://forum.example", HasSubstr("mailto:"), BuildSettings::STORE_PAGE));
    EXPECT_THAT(phone->asked, ElementsAre(BuildSettings::STORE_PAGE, "page"));
}

TEST_F(Settings, OnlyTheFirstDeathInASpecialCareerAsksForARating) {
    const auto phone = std::make_shared<Phone>();
    SettingsManager::instance->store = phone;
    RemoteConfigHelper::instance->showRatingsOnDeath = true;
    EventsManager::instance->PlayerDeath();
    // A death outside a special career asks for nothing, even with the option on.
    EXPECT_THAT(phone->asked, IsEmpty());
    Life().currentTier2 = Tier2Type::MUSICIAN;
    // The death is shown twice, and just the first showing may ask.
    for (int deaths = 0; deaths < 2; deaths++) {
        Telling::Modals().DropAllModals();
        EventsManager::instance->ShowDeathModal();
    }
    Life().currentTier2 = Tier2Type::NONE;
    EXPECT_THAT(phone->asked, ElementsAre("rating"));
}

TEST_F(Settings, AGiftCodePaysWhatTheBackendSaysAndNothingElseDoes) {
    const auto account = std::make_shared<online::DeveloperAccount>("token");
    online::services = {.addresses = {"https://backend.example"}, .account = account};
    // The services are put in place before the restart, so that the game starts with them.
    Restart();
    // Sets the backend's reply, enters the code through the dialogs and returns what the player
    // reads then.
    const auto redeem = [&](engine::HttpResponse response) {
        // The reply is captured by value, because the function stays in engine::http after this
        // call has ended.
        engine::http->answer = [response](const engine::HttpRequest&) {
            Task<engine::HttpResponse> answer;
            answer.Finish(response);
            return answer;
        };
        Open("giftCodeBtn");
        // The quote in the code shows whether it is escaped in the request; unescaped, it would
        // end the JSON string too early.
        player.Type("inputField", "LAMP\"1");
        player.Press("Enter");
        return player.Reads();
    };
    // The prepared reply would pay 5 points, but without a user the request must not be sent at
    // all.
    EXPECT_THAT(redeem({200, R"({"amount":5})"}), HasSubstr("Sign in"));
    EXPECT_THAT(engine::http->sent, IsEmpty());

    // The services hold this same account, so signing in counts without another restart.
    account->user = {"Ada", "Ada"};
    // An unknown code, no connection, and three replies that can't be relied on: an error status
    // with a good amount in it, a page in place of JSON, and a negative amount. None of them may
    // change the points.
    const std::pair<engine::HttpResponse, const char*> failures[] = {
        {{404}, "Invalid Code"},
        {{.failure = "No route"}, "no connection"},
        {{503, R"({"amount":5})"}, "could not be checked"},
        {{200, "<html>"}, "could not be checked"},
        {{200, R"({"amount":-5})"}, "could not be checked"}};
    for (const auto& [response, text] : failures) EXPECT_THAT(redeem(response), HasSubstr(text));
    EXPECT_EQ(Account().lifePoints, 0);

    EXPECT_THAT(redeem({200, R"({"amount":300})"}), HasSubstr("Successfully redeemed 300 Life Points"));
    // Read from disk, so the points are already saved while the message is still open.
    EXPECT_EQ(AccountOnDisk()->lifePoints, 300);
    // Refers into the list of requests, so it is read before anything else is sent.
    const engine::HttpRequest& sent = engine::http->sent.back();
    EXPECT_TRUE(sent.isPut && sent.url.ends_with("/redeem"));
    EXPECT_EQ(sent.json, R"({"code":"LAMP\"1"})");
    EXPECT_EQ(sent.bearerToken, "token");

    const size_t count = engine::http->sent.size();
    Open("giftCodeBtn");
    player.Press("closeBtn");
    // Closing the dialog without entering a code must send nothing.
    EXPECT_EQ(engine::http->sent.size(), count);
}

TEST_F(Settings, EveryCheatLeavesALifeThatGoesOn) {
    // Builds without cheats have nothing to test here.
    if (!ShouldShowCheats()) GTEST_SKIP();
    // A cheat changes these two values, which belong to the program and not to a game. They are
    // kept here and put back at the end, so that other tests find the usual odds.
    const std::pair antiqueOdds{AssetUtils::ANTIQUE_MIN_AGE, AssetUtils::ANTIQUE_CHANCE_PCT};
    // Otherwise a death by chance could end the life while it skips to 30.
    EventsManager::instance->disableRandomDeath = true;
    // Opens the menu anew, presses one row, gives the number if one is asked for, and clears the
    // dialogs that follow. It returns whether the row was there, which ends the loop over the rows
    // below.
    const auto cheat = [&](const std::string& path, const char* number) {
        Open("cheatsBtn");
        const bool isThere = player.TryPress(path);
        if (player.Look("inputField")) player.Type("inputField", number), player.Press("confirmBtn");
        player.AnswerAll();
        return isThere;
    };
    // Or the whims that answer the dialogs would cheat too.
    player.onDialog = [](ui::Screen& dialog) {
        if (auto* rows = dialog.Find<ui::List>("sections")) rows->SetActive(false);
    };
    cheat("Skip to Age", "30");
    // A negative age must be ignored and leave the life at 30.
    cheat("Skip to Age", "-4");
    EXPECT_EQ(Life().age, 30);
    cheat("LP Cheat", "40");
    EXPECT_GE(Account().lifePoints, 40);
    // Goes through the rows by position, so a cheat that is added later is tried as well. The
    // first number without a row ends the loop.
    for (int row = 1; cheat(fmt::format("sections.{}", row), "40");) row++;
    EXPECT_GT(Life().money, 1e11);
    // Whatever the cheats unlock, this career must not be among it.
    EXPECT_THAT(Account().unlockedTiers, testing::Not(testing::Contains(Tier2Type::LEADER)));
    // After everything the cheats did, the life must still save and load.
    EXPECT_TRUE(Await(Saves().SaveNow()));
    EXPECT_TRUE(Restart());
    // The only cheat that outlives a game.
    std::tie(AssetUtils::ANTIQUE_MIN_AGE, AssetUtils::ANTIQUE_CHANCE_PCT) = antiqueOdds;
}

struct Notifications : GameTest {
    using enum NotificationService::Permission;

    // Notes requests and ids in one list, so that their order can be checked too.
    struct Service : NotificationService {
        Task<Settings> GetSettings() override { co_return {permission}; }
        Task<Permission> RequestPermission() override {
            asked.push_back("permission");
            // Grants the permission and remembers it, so a later GetSettings reports the new
            // state.
            co_return permission = AUTHORIZED;
        }
        void OpenSystemSettings() override { asked.push_back("settings"); }
        Task<> Schedule(Notification notification) override {
            asked.push_back(notification.id);
            co_return;
        }
        void UnregisterFromPush() override { asked.push_back("unregister"); }

        Permission permission = NOT_ASKED;
        std::vector<std::string> asked;
    };

    // The service is global. A plain one takes its place, so that the next test doesn't meet this
    // fake.
    ~Notifications() override { notificationService = std::make_shared<NotificationService>(); }
};

TEST_F(Notifications, AreSentOnlyWithLeaveWhichCountsAtOnce) {
    const auto service = std::make_shared<Service>();
    // In place before the restart, so that the game starts with it.
    notificationService = service;
    player.Restart();
    const auto send = [](const char* id) {
        NotificationsManager::instance->CreateLocalNotification(id, "", "", 5, false);
    };
    // With notifications off in the configuration, the id must not turn up in the list.
    send("switched off");
    RemoteConfigHelper::instance->useNotifications = true;
    // The first one asks for permission and, once that is granted, is scheduled in the same go,
    // without a second attempt.
    send("first");
    service->permission = DENIED;
    // After a refusal the system settings are opened, and neither a new request nor the id
    // "refused" is noted.
    send("refused");
    EXPECT_THAT(service->asked, ElementsAre("unregister", "permission", "first", "settings"));
}

}  // namespace
