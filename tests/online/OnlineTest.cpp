// The services, each against the double of the network.
#include "engine/Device.h"
#include "engine/Http.h"
#include "engine/Preferences.h"
#include "online/DeveloperSignIn.h"
#include "online/FirebaseHelper.h"
#include "online/GameServicesHelper.h"
#include "online/NetworkManager.h"
#include "online/RemoteConfigHelper.h"
#include "online/TimeLimit.h"
#include "staticdata/ZtEvent.h"
#include "support/DebugLog.h"
#include "support/LifeTest.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils/Constants.h"
#include "util/ZtUtils/Platform.h"

namespace {

using engine::HttpResponse;
using online::services;
using testing::Contains;
using testing::HasSubstr;
using testing::SizeIs;

constexpr char BACKEND[] = "https://backend.example";

void AnswerWith(HttpResponse response) {
    // Indices into sent therefore start at 0 again after each call.
    engine::http->sent.clear();
    engine::http->answer = [response](const engine::HttpRequest& request) {
        const Task<HttpResponse> task;
        // The game's own log of each request goes to /requestResponseData and gets a 200 whatever
        // the case. Otherwise a failing answer would fail the log as well and blur the count of
        // errors.
        task.Finish(request.url.ends_with("/requestResponseData") ? HttpResponse{200} : response);
        return task;
    };
}

using OfflineTest = GameTest;

TEST_F(OfflineTest, WithoutAddressesNothingIsSentAndNoCloudShows) {
    // With game services at hand, a missing cloud button can only come from the missing addresses.
    services.gameServices = std::make_shared<online::DeveloperGameServices>();
    player.Restart();
    EXPECT_FALSE(player.Look("cloudBtn"));
    player.NewLife();
    player.Age(3);
    // Long enough for requests that hang on a timer to show up as well.
    engine::RunFor(61);
    EXPECT_FALSE(player.Look("cloudIconBtn"));
    EXPECT_THAT(engine::http->sent, SizeIs(0));
}

struct BackendTest : LifeTest {
    // No restart follows, so the address has to be looked up when a request is made and not when
    // the game starts.
    BackendTest() { services.addresses.backend = BACKEND; }
    NetworkManager& network = *NetworkManager::instance;
    std::vector<engine::HttpRequest>& sent = engine::http->sent;
};

TEST_F(BackendTest, MessagesAreWrittenAsTheBackendReadsThem) {
    AnswerWith({200, "{}"});
    Await(network.GetGameData(3));
    Await(network.UpdateSecureGameData("\x01\x02\xFF", true));
    // Two calls make four requests, because each is followed by its log: 0 and 2 are the messages,
    // 1 and 3 the logs.
    ASSERT_THAT(sent, SizeIs(4));
    EXPECT_EQ(sent[0].url, "https://backend.example/verified/getGameData");
    EXPECT_EQ(sent[0].json, R"({"slotNum":3,"data":[],"shouldOverride":false})");
    EXPECT_THAT(*sent[1].json, HasSubstr(R"(/verified/getGameData","responseCode":200,"responseTime":)"));
    // The bytes go out as numbers from 0 to 255. Read as a signed char, \xFF would be written as
    // -1.
    EXPECT_EQ(sent[2].json, R"({"shouldOverride":true,"data":[1,2,255]})");
}

TEST_F(BackendTest, AnEventThatFailsIsLoggedWithoutAStatus) {
    for (const HttpResponse& response : {HttpResponse{500, "{}"}, HttpResponse{200, "nonsense"}}) {
        AnswerWith(response);
        EXPECT_FALSE(Await(network.GetEvent(1, 30)));
        // The log is the last request sent. It says 0 both for the status 500 and for a 200 whose
        // body can't be read, so neither real status appears in it.
        EXPECT_THAT(*engine::http->sent.back().json, HasSubstr(R"("responseCode":0,)"));
    }
}

TEST_F(BackendTest, FailureIsToldFromAbsence) {
    // No payload, {}, means failure; an empty one, "", means that the backend has nothing stored,
    // as with null or a 404. The game must not take the first for the second. A list of numbers
    // and base64 text are both accepted, so [1,2,3] and "AQID" give the same bytes, while 256 no
    // longer fits in a byte and spoils the whole answer.
    const struct {
        HttpResponse response;
        NetworkManager::Payload payload;
    } cases[] = {
        {{200, R"({"data":{"modified":1.5,"data":[1,2,3],"new":{}}})"}, "\1\2\3"},
        {{200, R"({"data":{"data":"AQID"}})"}, "\1\2\3"},
        {{200, R"({"data":{"data":"AQ=="}})"}, "\1"},
        {{200, R"({"data":{"data":null}})"}, ""},
        {{200, R"({"data":null})"}, ""},
        {{200, R"({"data":{"data":"?!?!"}})"}, {}},
        {{200, R"({"data":{"data":[1,256]}})"}, {}},
        {{200, ""}, {}},
        {{404, "{}"}, ""},
        {{500, "{}"}, {}},
        {{.failure = "Connection refused"}, {}},
    };
    for (const auto& [response, payload] : cases) {
        SCOPED_TRACE(response.body);
        AnswerWith(response);
        EXPECT_EQ(Await(network.GetGameData(0)), payload);
        // A failure is reported exactly once, and absence not at all.
        EXPECT_THAT(Errors::TakeReported(), SizeIs(payload ? 0 : 1));
    }
}

TEST_F(BackendTest, AnEventIsRolledFromItsRangesAndFailsQuietly) {
    // The range for karma is the wrong way round, health has no upper end, one value is null and
    // negAction is left out. None of this may spoil the event: karma still falls between 2 and 5,
    // and what is incomplete or absent stays 0 or empty.
    AnswerWith({200, R"({"eventString":"A goose.","socialMediaTopicId":6,"actions":{"posAction":
        {"actionString":"Run","karmaMin":5,"karmaMax":2,"healthMin":9,"injuryChance":null}}})"});
    const ZtEvent event = Await(network.GetEvent(1, 30)).value();
    EXPECT_EQ(sent[0].json, R"({"eventType":1,"age":30})");
    EXPECT_EQ(event.socialMediaTopic, SocialMediaTopic::CRIME);
    EXPECT_THAT(event.posAction.karma, testing::AllOf(testing::Ge(2), testing::Le(5)));
    EXPECT_EQ(event.posAction.health, 0);
    EXPECT_EQ(event.posAction.relationship, 0);
    EXPECT_EQ(event.negAction.actionString, "");

    // Here a failure is just a missing value. Unlike GetGameData above, it leaves no reported
    // error to take.
    AnswerWith({500});
    EXPECT_FALSE(Await(network.GetEvent(1, 30)));
}

TEST_F(BackendTest, APictureComesOnlyFromOurHostAndWithoutTheToken) {
    // The eight bytes that open every PNG, then a little filler. The cases show that the content
    // decides and not the ending of the address: the first has no ending and is shown, the second
    // ends in .png and is not. The third merely begins like our host, which a comparison of
    // prefixes would let through.
    const std::string png = "\x89PNG\r\n\x1A\n...";
    const struct {
        std::string url, bytes;
        bool isAsked, isShown;
    } cases[] = {
        {"https://backend.example/goose", png, true, true},
        {"https://backend.example/goose.png", "<svg/>", true, false},
        {"https://backend.example.evil.example/goose", png, false, false},
    };
    for (const auto& each : cases) {
        AnswerWith({200, each.bytes});
        const auto picture = std::make_shared<ui::Picture>("happy");
        Await(network.LoadImageFromUrl(each.url, picture));
        // The bool serves as the number of requests, 1 or 0. A picture that is asked for is thus
        // the only request, with no log after it.
        ASSERT_THAT(sent, SizeIs(each.isAsked));
        if (each.isAsked) EXPECT_FALSE(sent[0].bearerToken);
        // Where nothing is shown, the picture keeps the name that it was made with.
        EXPECT_EQ(picture->Get(), each.isShown ? "data:image/png;base64,iVBORw0KGgouLi4=" : "happy");
    }
}

TEST_F(BackendTest, AReportCarriesTheNumberThatThePlayerSeesAndItsFailureMakesNoOther) {
    services.addresses.reports = "https://reports.example";
    const auto fail = [] {
        ModalManager::instance->HandleError(std::make_exception_ptr(std::runtime_error("Oops")), "Baking", "", true);
        engine::Settle();
        EXPECT_THAT(Errors::TakeReported(), SizeIs(1));
    };
    fail();
    // Without sendsReports the address alone sends nothing.
    EXPECT_THAT(sent, SizeIs(0));
    // Closes the first dialog, so that Front() below is the one that belongs to the second error.
    player.Press("Okay");

    services.sendsReports = true;
    fail();
    ASSERT_THAT(sent, SizeIs(1));
    // The number is the last word of the dialog's text, so everything after the last space has to
    // turn up as reportID.
    const std::string story = ui::PlainText(ModalManager::instance->Front()->descText.Get());
    EXPECT_EQ(sent[0].url, "https://reports.example/logError");
    EXPECT_EQ(sent[0].json, R"({"userID":"","reportID":")" + story.substr(story.rfind(' ') + 1) +
                                R"(","error":"VERSION: )" + engine::AppVersion() +
                                R"( ERROR: Baking: Oops","gameData":"","isAuthenticated":false})");
}

TEST_F(BackendTest, AnalyticsGetCleanNamesAndNeverBreakTheGame) {
    struct Counter : online::Analytics {
        void LogEvent(const std::string& name, const std::optional<Parameter>&) override {
            names.push_back(name);
            // Thrown after the name is noted, so each event is counted and still fails. The later
            // names arrive only if the game carries on after each failure.
            throw std::runtime_error("Out of order");
        }
        std::vector<std::string> names;
    };
    const auto counter = std::make_shared<Counter>();
    services.analytics = counter;
    FirebaseHelper::LogEvent("well-known 2");
    ZtUtils::StartFeedback();
    player.Press("saveSettingsBtn");
    // Names lose their capitals, hyphens and spaces but keep underscores: "well-known 2" becomes
    // "wellknown2". The single press makes two events, first the button and then the dialog that
    // it opens.
    EXPECT_THAT(counter->names, testing::ElementsAre("wellknown2", "settings_feedback", "button_press_savesettingsbtn",
                                                     "show_modal_type_savesettingsmodal"));
}

struct RemoteConfigTest : GameTest {
    RemoteConfigHelper& StartWith(HttpResponse response) {
        services.addresses.remoteConfig = "https://config.example/switches.json";
        AnswerWith(std::move(response));
        // The switches are asked for during the start, so address and answer must be in place
        // before it, and the helper is looked up after it.
        player.Restart();
        return *RemoteConfigHelper::instance;
    }
};

TEST_F(RemoteConfigTest, WhatCameOnceServesWhenNothingComes) {
    EXPECT_FALSE(StartWith({500}).isReady);
    // The value that holds while nothing has ever been received.
    EXPECT_TRUE(RemoteConfigHelper::instance->useStartupAds);
    // The second round gets a 500 and has to live on what the first one stored. useStartupAds was
    // true before and is missing from the answer, so a switch that is left out of a received file
    // counts as off and does not keep its earlier value.
    for (const HttpResponse& response : {HttpResponse{200, R"({"useServerEvents":true})"}, HttpResponse{500}}) {
        const RemoteConfigHelper& config = StartWith(response);
        EXPECT_TRUE(config.isReady && config.useServerEvents && !config.useStartupAds);
    }
}

TEST_F(RemoteConfigTest, OnlyAClearlyOutdatedGameIsStopped) {
    // Too few parts, a part that is no number, and no JSON at all. Each is reported once and lets
    // the game start.
    for (const char* broken : {R"({"minReleaseVersion":"9"})", R"({"minReleaseVersion":"9.x"})", "<html>"}) {
        StartWith({200, broken});
        EXPECT_TRUE(player.Look("newLifeBtn")) << broken;
        EXPECT_THAT(Errors::TakeReported(), SizeIs(1));
    }
    const RemoteConfigHelper& config = StartWith({200, R"({"minReleaseVersion":"999.2.0"})"});
    // Versions are compared part by part as numbers. "999.2" lacks the third part and counts as
    // older than "999.2.0"; "999.10" is newer because 10 is more than 2, though as text it would
    // sort before it.
    EXPECT_TRUE(config.IsOutdated("999.2"));
    EXPECT_FALSE(config.IsOutdated("999.2.0") || config.IsOutdated("999.10"));
    EXPECT_THAT(player.Reads(), HasSubstr("Game Outdated"));
    player.Press("Okay");
    EXPECT_THAT(engine::device->openedLinks, SizeIs(1));
    EXPECT_TRUE(engine::device->hasQuit);
}

TEST_F(RemoteConfigTest, ASilentServiceDelaysTheStartByFiveSeconds) {
    services.addresses.remoteConfig = "https://config.example";
    // This task never finishes, so only a limit on the game's side can end the wait.
    engine::http->answer = [](const auto&) { return Task<HttpResponse>(); };
    player.Restart();
    engine::RunFor(5.5);
    EXPECT_TRUE(player.Look("newLifeBtn"));
}

struct SignInTest : GameTest {
    struct Platform : online::DeveloperGameServices {
        void Authenticate() override {
            prompts++;
            // With says set, that status is reported at once and nothing follows it; otherwise the
            // developer's service answers as usual.
            says ? onAuthStatusChange(*says) : DeveloperGameServices::Authenticate();
        }
        std::optional<Status> says;
        int prompts = 0;
    };
    struct Account : online::DeveloperAccount {
        using DeveloperAccount::DeveloperAccount;
        Task<bool> Prepare() override { co_return isInReach; }
        Task<bool> SignIn(online::ServerCredentials credentials) override {
            // Comes first, so that a refusal wins even when answers is set. This function is no
            // coroutine, so both exceptions leave the call itself and not the task.
            if (refuses) throw Refusal("Refused");
            if (!answers) throw std::runtime_error("No answer");
            return DeveloperAccount::SignIn(credentials);
        }
        bool isInReach = false, answers = false, refuses = false;
    };

    SignInTest() {
        // Replaces all services at once, so any address but the backend's is empty. The two
        // doubles are declared further down but are ready before this body runs, and the restart
        // makes the game start with them.
        services = {.addresses = {BACKEND}, .gameServices = platform, .account = account};
        player.Restart();
    }

    std::shared_ptr<Platform> platform = std::make_shared<Platform>();
    std::shared_ptr<Account> account = std::make_shared<Account>("");
};

TEST_F(SignInTest, APlatformThatNeverAnswersLeadsBackToTheButtons) {
    // An interim state with no later one to follow it. Only the game's own limit, which 31 seconds
    // outlast, brings the buttons back.
    platform->says = {Platform::State::AUTHENTICATING};
    player.Press("cloudBtn");
    engine::RunFor(31);
    EXPECT_THAT(player.Reads(), HasSubstr("Sign in failed..."));
    player.Press("Okay");
    EXPECT_TRUE(player.Look("cloudBtn") && player.Look("newLifeBtn"));
}

TEST_F(SignInTest, WithoutANetworkThePlatformIsNotAsked) {
    engine::device->isOnline = false;
    player.Press("cloudBtn");
    EXPECT_THAT(player.Reads(), HasSubstr("Network Unavailable"));
    EXPECT_EQ(platform->prompts, 0);
}

TEST_F(SignInTest, OnlyARefusalOfTheBackendUnlinksThePlayer) {
    const auto signIn = [] { return Await(GameServicesHelper::instance->SignIn()); };
    // The player starts out linked. Being out of reach and getting no answer both fail the sign-in
    // but must leave the link alone; only the Refusal further down may remove it.
    engine::Preferences::SetInt(ZtUtils::PREF_LINKED_TO_CLOUD, 1);
    EXPECT_FALSE(signIn());
    account->isInReach = true;
    EXPECT_FALSE(signIn());
    EXPECT_THAT(Errors::TakeReported(), Contains(HasSubstr("No answer")));
    EXPECT_TRUE(GameServicesHelper::IsLinked());
    account->answers = true;
    EXPECT_TRUE(signIn());

    account->refuses = true;
    signIn();
    EXPECT_FALSE(GameServicesHelper::IsLinked());
    EXPECT_THAT(Errors::TakeReported(), Contains(HasSubstr("Refused")));
}

TEST_F(SignInTest, AServiceThatFailsTooLateDisturbsNobody) {
    // Optional, so that the test can let go of its handle below and leave a failed task that
    // nobody waits for.
    auto answer = std::make_optional<Task<bool>>();
    const Task<bool> inTime = online::InTime(*answer);
    engine::RunFor(online::PATIENCE_SECONDS + 1);
    EXPECT_ANY_THROW(inTime.Result());
    // Opened after the time limit has struck, so that what it holds comes from the late failure.
    // That belongs in the log and must not raise a dialog.
    const DebugLog log;
    answer->Fail(std::make_exception_ptr(std::runtime_error("The line is dead")));
    answer.reset();
    engine::Settle();
    EXPECT_THAT(log.lines, Contains(HasSubstr("The line is dead")));
    EXPECT_FALSE(ModalManager::instance->IsModalShowing());
}

TEST_F(SignInTest, IosIsNotPromptedAgainAfterACancellation) {
    engine::device->platform = "iOS";
    platform->says = {Platform::State::NOT_AVAILABLE};
    // Both attempts fail, but only the first may reach the platform, hence one prompt in the end.
    for (int attempt = 0; attempt < 2; attempt++) EXPECT_FALSE(Await(GameServicesHelper::instance->SignIn()));
    engine::Settle();
    EXPECT_EQ(platform->prompts, 1);
    EXPECT_THAT(player.Reads(), HasSubstr("Game Center has failed to load"));
}

}  // namespace
