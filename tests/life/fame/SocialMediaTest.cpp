/*
 * Checks posting on the game's social media, from an outcome offered for a post to the likes and
 * followers it earns. Tests of the screens act as a player would, pressing, typing and reading
 * through player, and then look into the profile of the current life for the result. An outcome
 * becomes a post or waits in eventHistory, from where the feed can post it later. Tests of the
 * earnings skip the screens and call CreatePost many times over, since its figures vary from one
 * draw to the next.
 */
#include "careers/music/MusicianData.h"
#include "core/EventsManager.h"
#include "engine/Reader.h"
#include "engine/Window.h"
#include "life/LifeFixture.h"
#include "life/fame/socialmedia/Posts.h"
#include "life/fame/socialmedia/SocialMediaModal.h"
#include "life/fame/socialmedia/SocialMediaUtils.h"
#include "progression/achievements/AchievementManager.h"
#include "save/SaveDataManager.h"
#include "staticdata/ZtEvent.h"
#include "support/TextCases.h"
#include "util/ZtUtils/Collections.h"

using namespace SocialMediaUtils;
using enum SocialMediaTopic;
using testing::HasSubstr;

namespace {

struct SocialMedia : LifeFixture {
    // Old enough to post and with energy for ten posts at 5 each, so a test that wants a refusal
    // has to change one of the two.
    SocialMedia() {
        SetAge(20);
        Life().currSocialEnergy = 50;
        player.answers = Player::Answers::ASK;
    }
    // Looks the profile up anew on each call, so it still works after Restart. It dereferences
    // socialMediaData, which therefore has to exist.
    static SocialMediaData& Profile() { return *Life().socialMediaData; }
    static SocialMediaPost Trip(std::string text = "I saw <b>Lima</b>!") { return {TRAVEL, "Travel", text, "wave"}; }
    void ShowOutcome() {
        CreatePostableResultModal("You saw Lima!", "wave", Trip());
        player.AnswerAll();
    }
    void OpenFeed() {
        ShowSocialMedia();
        player.AnswerAll();
    }
    // Each draw starts from the same follower count and leaves no post behind, so draws don't
    // build on each other. CreatePost fills in the shared post, and a copy of it with its figures
    // is returned.
    static SocialMediaPost PostWith(double followers, SocialMediaTopic topic) {
        Profile().followers = followers;
        const auto post = std::make_shared<SocialMediaPost>(topic, "", "Hello", "wave");
        CreatePost(post, true);
        Profile().posts.clear();
        return *post;
    }
};

TEST_F(SocialMedia, AnOutcomeIsPostedOnceAndSurvivesARestart) {
    // 25 is just enough for a topic to count as trending, which the praise expected below depends
    // on.
    Profile().topicTrendData[TRAVEL] = 25;
    ShowOutcome();
    player.Press("Post");
    EXPECT_THAT(player.Describe(), HasSubstr("I saw Lima!"));
    player.Press("postBtn");
    EXPECT_THAT(player.Reads(), HasSubstr("Posted"));
    EXPECT_FALSE(player.TryPress("Post"));
    player.Press("Continue");
    EXPECT_THAT(player.Reads(), HasSubstr("with tag #travel.\nThe topic was well received!"));
    EXPECT_THAT(LastInDiary(), HasSubstr("I posted on social media with tag #travel."));

    player.Restart();
    ASSERT_EQ(Profile().posts.size(), 1);
    EXPECT_EQ(Profile().posts[0]->desc, "I saw <b>Lima</b>!");
    EXPECT_EQ(Profile().posts[0]->playerAge, 20);
    EXPECT_EQ(std::pair(Profile().followers, Profile().totalPosts), std::pair(3.0, 1.0));
    // One post costs 5 of the 50 the fixture gave.
    EXPECT_EQ(Life().currSocialEnergy, 45);
    // What has been posted must not be offered a second time from the history.
    EXPECT_TRUE(Profile().eventHistory.empty());
}

TEST_F(SocialMedia, TypingGoesOnAfterThePostOrWhereItWasClicked) {
    engine::Window& window = player.Window();
    // Opens a post, reaches its title by keyboard or by mouse, types one letter and returns the
    // whole text, so the place of the X tells where the caret was.
    const auto type = [&](bool clicks) {
        CreateSocialMediaPostModal(Trip("I saw Lima"));
        engine::Settle();
        const double tags = window.PlaceOf(*player.Look("tagsList")).value().y;
        // The title has no fixed place, so the click is aimed from the tag list, 92 above it and
        // near the left edge, to land within the words.
        if (clicks) window.Click({60, tags - 92});
        else window.PressKey("Tab");
        window.PressKey("X");
        return static_cast<const ui::Input&>(*player.Look("titleInput")).Get();
    };
    EXPECT_THAT(type(false), HasSubstr("I saw LimaX"));
    player.Press("Cancel");
    // An X before the first word or after the last would mean that the click's position was
    // ignored.
    EXPECT_THAT(type(true), testing::AllOf(HasSubstr("X"), Not(HasSubstr("XI saw")), Not(HasSubstr("LimaX"))));
}

TEST_F(SocialMedia, WhatWasNotPostedWaitsInTheHistory) {
    // Ten events fill the history. The unposted Lima outcome goes in front and pushes out the
    // oldest, "0", which leaves Lima, 9, 8 and so on down to 1.
    for (int i = 0; i < 10; i++) AddEventToSocialMediaEventHistory(Trip(std::to_string(i)));
    ShowOutcome();
    player.Press("Post");
    player.Press("Cancel");
    player.Press("Continue");
    ASSERT_EQ(Profile().eventHistory.size(), 10);
    EXPECT_EQ(Profile().eventHistory.back()->desc, "1");

    OpenFeed();
    player.Press("Create Post");
    // Row 1 is "9", just behind Lima. Once it is posted, "8" moves up into its place and nine
    // remain.
    player.Press("eventHistoryListAdapter.1.createPostBtn");
    player.Press("postBtn");
    player.Press("Okay");
    EXPECT_EQ(Profile().posts.at(0)->desc, "9");
    EXPECT_EQ(Profile().eventHistory.size(), 9);
    EXPECT_EQ(Profile().eventHistory[1]->desc, "8");
    EXPECT_THAT(player.Reads(), HasSubstr("#travel #"));
}

TEST_F(SocialMedia, TheYoungAndTheTiredCannotPostAnOutcome) {
    // Each case fails in one way only: 9 years with plenty of energy, then 20 years with 4, one
    // short of the price of a post. The second case stays in force for the feed below.
    for (const auto& [age, energy] : {std::pair(9, 50), {20, 4}}) {
        Life().age = age;
        Life().currSocialEnergy = energy;
        ShowOutcome();
        EXPECT_FALSE(player.TryPress("Post"));
        player.Press("Continue");
    }
    OpenFeed();
    player.Press("Create Post");
    player.Press("Random Post");
    EXPECT_THAT(player.Reads(), HasSubstr("Low Energy"));
    EXPECT_TRUE(Profile().posts.empty());
}

TEST_F(SocialMedia, NothingIsPostedFromACell) {
    CreatePostableResultModal("You saw Lima!", "wave", Trip());
    Life().isJailed = true;  // Before its turn has come.
    player.AnswerAll();
    // The result is ignored, because the button may still be shown from before the arrest. What
    // counts is that pressing it opens no post, and that it is gone afterwards.
    player.TryPress("Post");
    EXPECT_FALSE(player.Look("postBtn"));
    EXPECT_FALSE(player.TryPress("Post"));
    player.Press("Continue");
    OpenFeed();
    EXPECT_FALSE(player.TryPress("Create Post"));
    player.Press("closeBtn");

    Life().isJailed = false;
    OpenFeed();
    EXPECT_TRUE(player.TryPress("Create Post"));
    EXPECT_EQ(Profile().eventHistory.size(), 1) << "It can be posted after the release.";
}

TEST_F(SocialMedia, ALifeEventIsOfferedUnlessItHappenedInJail) {
    // The same result comes once from jail and once from ordinary life, and only one of the two
    // may reach the history.
    for (const int type : {EventType::JAIL, EventType::GENERAL}) {
        EventsManager::instance->HandleEventResults({.result = "You found a coin."},
                                                    {.eventType = type, .eventIcon = "wave"});
        player.AnswerAll();
        player.Press("Continue");
    }
    ASSERT_EQ(Profile().eventHistory.size(), 1);
    // The story is turned from "You" to "I", as the player tells it.
    EXPECT_EQ(Profile().eventHistory[0]->desc, "I found a coin.");
}

TEST_F(SocialMedia, TypedWordsAreNeverEmptyAndNeverMarkup) {
    OpenFeed();
    player.Press("Create Post");
    player.Press("Random Post");
    // Spaces alone count as empty, so the post stays open and the next text goes into the same
    // field.
    player.Type("titleInput", "  ");
    player.Press("postBtn");
    EXPECT_TRUE(Profile().posts.empty());
    // Tries tags, both kinds of placeholder marks and far too much text at once. None of the three
    // characters may be stored, and at most 300 of the 5000 and more are kept.
    player.Type("titleInput", "<size=900>%animal% ^name^" + std::string(5000, 'x'));
    player.Press("postBtn");
    player.Press("Okay");
    EXPECT_EQ(Profile().posts.at(0)->desc.find_first_of("<%^"), std::string::npos);
    EXPECT_LE(Profile().posts[0]->desc.size(), 300);

    const std::string before = Profile().username;
    player.Press("Edit profile");
    // An empty name is refused and the editor stays open, which is why the next name is typed
    // without opening it again.
    player.Type("inputField", "");
    player.Press("Confirm");
    EXPECT_EQ(Profile().username, before);
    player.Type("inputField", "<b>ada");
    player.Press("Choose Avatar");
    player.Press("gridAdapter.26.selectBtn");
    player.Press("Confirm");
    EXPECT_EQ(Profile().profilePicID, 26);
    EXPECT_EQ(Profile().username.find('<'), std::string::npos);
    EXPECT_THAT(player.Reads(), HasSubstr("@" + Profile().username));
}

TEST_F(SocialMedia, TheFeedOpensAtItsHeadAndAPostTakesTheKeyboard) {
    for (int i = 0; i < 30; i++) Profile().AddPost(std::make_shared<SocialMediaPost>(Trip()));
    Profile().posts[0]->likes = 700;
    // Dislikes must not count: the total stays at 700, neither 780 nor 620.
    Profile().posts[0]->dislikes = 80;
    Profile().followers = 9000;
    // Only two topics reach the trending mark and the rest stop one short. The spoken list still
    // names newsong, since a musician's topic is listed whatever its trend.
    for (const SocialMediaTopic topic : ZtUtils::GetKeys(Profile().topicTrendData))
        Profile().topicTrendData[topic] = topic == TRAVEL || topic == PRO_SPORT ? 25 : 24;
    engine::Window& window = player.Window();
    OpenFeed();
    ExpectTexts({{player.Shows("postListAdapter.0.likesText"), "700"},
                 {player.Shows("numFollowersText"), "9k"},
                 {player.Shows("numTotalLikesText"), "700"}});
    const ui::Field& head = *player.Look("profileAvatar.editBtn");
    window.Settle();
    EXPECT_GT(window.PlaceOf(head).value().y, 100);
    EXPECT_TRUE(window.PlaceOf(*player.Look("topicsContainer")));
    EXPECT_THAT(engine::reader::Transcript(),
                HasSubstr("\"Trending: travel, musician, newsong, onstage and prosport\"\n"))
        << "No key scrolls to the last, and all together last half a minute";
    // Dragging up by 500 scrolls the feed down, after which the ticker has no place on the screen.
    window.Swipe({200, 700}, {200, 200});
    window.Settle();
    EXPECT_FALSE(window.PlaceOf(*player.Look("topicsContainer"))) << "The ticker runs on out of sight";

    CreateSocialMediaPostModal(Trip("Lima"));
    player.AnswerAll();
    // The feed is still open beneath, so these keys show that the post on top gets them. End puts
    // the 7 behind "Lima".
    for (const char* key : {"Tab", "End", "7"}) window.PressKey(key);
    player.Press("postBtn");
    EXPECT_EQ(Profile().posts[0]->desc, "Lima7");
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::SOCIAL_MEDIA_LIKES), 700);
}

TEST_F(SocialMedia, TheTrendDecidesWhatAPostEarns) {
    Profile().topicTrendData = {{TRAVEL, 25}, {SAD, 24}};  // An older table, without the musician's topics.
    PostWith(0, TRAVEL);
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::TRENDING_POSTS), 1);
    EXPECT_EQ(AchievementManager::GetProgress(AchievementUtils::NOT_TRENDING_POSTS), 0);
    // Takes the lowest and highest value of one figure over 60 posts, so the bounds below hold for
    // each draw and not just on average.
    const auto span = [](double followers, SocialMediaTopic topic, double SocialMediaPost::* figure) {
        return SpanOf([&] { return PostWith(followers, topic).*figure; }, 60);
    };
    EXPECT_GE(span(999'999, TRAVEL, &SocialMediaPost::likes).first, 70'000);
    EXPECT_GE(span(999'999, MUSICIAN_SONG, &SocialMediaPost::likes).first, 70'000);
    EXPECT_LE(span(999'999, MUSICIAN_TOP_CHARTS, &SocialMediaPost::likes).second, 150'000);
    // A dull topic can cost a large account followers, while the next check shows that an account
    // of 300 still gains more than 130.
    EXPECT_LT(span(999'999, SAD, &SocialMediaPost::followerChange).first, 0);
    EXPECT_GT(span(300, SAD, &SocialMediaPost::followerChange).first, 130);
    EXPECT_GE(AchievementManager::GetProgress(AchievementUtils::SOCIAL_MEDIA_FOLLOWERS), 1e6);
    EXPECT_GT(AchievementManager::GetProgress(AchievementUtils::NOT_TRENDING_POSTS), 0);
    // The limit is 1.5% of the likes, which reach at most 115% of the followers: for 1e10
    // followers that makes 172,500,000, and 2 to spare.
    EXPECT_LE(span(1e10, TRAVEL, &SocialMediaPost::followerChange).second, 1e10 * 1.15 * 0.015 + 2);
}

TEST_F(SocialMedia, EveryYearHasAHotTopicAndRandomIsNeverOne) {
    // Trends are rolled anew each year, so one good year would prove little.
    for (int year = 0; year < 200; year++) {
        HandleSocialMediaAdvance();
        EXPECT_LE(Profile().GetTrend(RANDOM), 15);
        EXPECT_TRUE(std::ranges::any_of(Profile().topicTrendData, [](const auto& row) { return row.second >= 80; }));
        // Exactly two tags, and the second must not repeat the first.
        EXPECT_THAT(GenerateHashtags(RANDOM), testing::ElementsAre("random", testing::Ne("random")));
    }
}

TEST_F(SocialMedia, AMusicianReachesFurther) {
    struct Star : MusicianData {
        // A fixed multiplier, so that the boost on the page can be foretold: 1.25 reads as +25%.
        double GetFameMult(const GameData&) const override { return 1.25; }
    };
    Life().musicianData = std::make_shared<Star>();
    // Having musician data is not enough. The boost starts once the musician's career is the
    // current one.
    EXPECT_EQ(GetT2FollowerGainMultiplier(Life()), 1);
    Life().currentTier2 = Tier2Type::MUSICIAN;
    OpenFeed();
    EXPECT_THAT(player.Reads(), HasSubstr("+25% Follower Boost for being a Musician"));
    const auto likes = [] { return PostWith(1e6, MUSICIAN_SONG).likes; };
    // Without the boost a million followers give at most 1,150,000 likes, so a single draw above
    // 1,160,000 shows that it works.
    EXPECT_GT(SpanOf(likes, 100).second, 1.16e6) << "Nobody else gets more than 115%.";
    TrendingTopicsContainer ticker;
    Profile().topicTrendData = {{MUSICIAN_SONG, 0}, {SAD, 0}};
    ticker.UpdateData();
    EXPECT_EQ(ticker.spokenText.Get(), "Trending: newsong");
    Life().currentTier2.reset();
    Life().musicianData = nullptr;
}

TEST_F(SocialMedia, AnOlderSaveGetsAProfile) {
    Life().socialMediaData = nullptr;
    SaveDataManager::instance->Save();
    player.Restart();
    // Has to stop the test on failure, because Profile() would dereference null on the next line.
    ASSERT_TRUE(Life().socialMediaData);
    EXPECT_FALSE(Profile().username.empty());
}

}  // namespace
