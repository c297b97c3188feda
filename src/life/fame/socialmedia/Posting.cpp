// What comes of a post: likes, dislikes and followers.
#include "core/EventsManager.h"
#include "core/GameData.h"
#include "life/fame/FameUtils.h"
#include "life/fame/socialmedia/Posts.h"
#include "life/fame/socialmedia/SocialMediaModal.h"
#include "life/fame/socialmedia/SocialMediaUtils.h"
#include "life/people/SocialUtils.h"
#include "progression/achievements/AchievementManager.h"
#include "save/SaveDataManager.h"
#include "ui/images/SocialMediaImgHelper.h"
#include "ui/modal/ModalManager.h"
#include "ui/tabs/TabManager.h"
#include "util/ZtUtils.h"

using namespace SocialMediaUtils;
using namespace ZtUtils;

namespace {

// How many react, in percent of the followers. The many like what trends, and dislike the rest.
constexpr IntRange THE_MANY_PCT = {7, 115}, THE_FEW_PCT = {1, 15};
// The share of those who like it that begins to follow, and of those who don't that leaves.
constexpr double LEAST_SHARE = 0.005, MOST_WON = 0.1, MOST_WON_BY_A_LEGEND = 0.015, MOST_LOST = 0.05;
// From this level on, the greatest share won is a fixed 0.015, and the career's boost no longer
// raises it. The boost still raises the likes themselves.
constexpr int LEGEND_FAME_LEVEL = 20;

// A small following grows with any post at all.
constexpr struct {
    // The rows must stay in rising order, because GrowthFactor stops at the first bound above the
    // followers.
    double below, factor;
} GROWTH[] = {{400, 1.5}, {50 * THOUSAND, 1.2}, {FOLLOWERS_TO_LOSE, 1.05}};

constexpr const char* RANDOM_POST_TITLES[] = {"Thoughts", "Just wondering...", "Hot take but...", "Hmmmm",
                                              "Random",   "Soooo..."};
constexpr const char* RANDOM_POST_CONTENT[] = {
    "Feelin' myself, diggin' my vibe",
    "What's wrong, you've barely touched your dino nuggies",
    "So much!",
    "Indeed, how can it be anti-human",
    "No thoughts, bread empty",
    "Oh that's too bad, a little small!",
    "Whatup Joe?",
    "What's 79 in French?",
    "Very unique, much originality",
    "Have you ever seen a school bus get gas????",
    "Go go gooooooooooo!!!!!!",
    "Utter nonsense. Utter nonsense...",
    "GOTEM",
    "What are THOSE?",
    "Made eye contact with a pigeon and now one of us has to move",
};

// 399 followers get 1.5, 400 get 1.2, and 250,000 or more get 1, which is no growth.
double GrowthFactor(double followers) {
    for (const auto& [below, factor] : GROWTH)
        if (followers < below) return factor;
    return 1;
}

// Rolls the reactions, turns them into a change of followers, and writes all three numbers into
// the post before the change is applied. For example, 999 followers make a fame of 1,000. With a
// boost of 1, a trending post that rolls 50 and 10 percent has 500 likes and 100 dislikes.
void HandleSocialMediaPostResults(SocialMediaPost& post, bool trends) {
    // The followers are read once, before they change, and everything below reckons with that
    // number. The added one keeps the fame above zero even for a profile without followers.
    const double followers = GetProfile(Life()).followers, fame = followers + 1;
    const double boost = GetT2FollowerGainMultiplier(Life());
    const double many = boost * fame * RandomRangeInclusive(THE_MANY_PCT) / 100;
    const double few = boost * fame * RandomRangeInclusive(THE_FEW_PCT) / 100;
    const double likes = trends ? many : few, dislikes = trends ? few : many;
    AchievementManager::UpdateAchievement(
        trends ? AchievementUtils::TRENDING_POSTS : AchievementUtils::NOT_TRENDING_POSTS, 1, true);

    const double mostWon =
        FameUtils::GetCurrentFameLevel() < LEGEND_FAME_LEVEL ? boost * MOST_WON : MOST_WON_BY_A_LEGEND;
    // The greater number decides between winning and losing, not the trend. The two ranges
    // overlap, so a trending post that rolls 8 percent likes and 12 percent dislikes still costs
    // followers here. A tie counts as liked.
    const double bonus =
        likes >= dislikes ? likes * RandomRange(LEAST_SHARE, mostWon) : -dislikes * RandomRange(LEAST_SHARE, MOST_LOST);
    post.likes = Round(likes);
    post.dislikes = Round(dislikes);
    // The factor works on the whole fame, so the present followers are taken off to leave the
    // change. With 999 followers, 500 likes and a share of 0.05, that is 25 + 1,200 - 999 = 226.
    // With a million followers the factor is 1, and the change is the bonus plus one. It is
    // rounded before it is applied, so the player is told the same number that is passed on.
    post.followerChange = Round(bonus + GrowthFactor(followers) * fame - followers);
    PlayerFollowerChange(post.followerChange);
    // The likes of this post count with the next.
    AchievementManager::UpdateAchievement(AchievementUtils::SOCIAL_MEDIA_LIKES, GetTotalPostLikes(), false);
}

std::string ResultLines(const SocialMediaPost& post) {
    return StatChangeFormat("Likes", QuietZero(StringGreen(NumbersWithCommasShortened(post.likes, false)))) + " " +
           StatChangeFormat("Dislikes", QuietZero(StringRed(NumbersWithCommasShortened(post.dislikes, false)))) + "\n" +
           StatChangeFormat("Follower Change",
                            QuietZero(NumberChangeDisplayFormatShortened(post.followerChange, true))) +
           "\n" + SocialUtils::GetSocialEnergyChangeString(POST_ENERGY_COST);
}

}  // namespace

// The order matters: the trend is settled once for both the numbers and the words, the results are
// filled in before the post is filed, and the save comes last so that it holds everything.
void SocialMediaUtils::CreatePost(const std::shared_ptr<SocialMediaPost>& currPost, bool skipModal) {
    SocialMediaData& profile = GetProfile(Life());
    // A profile made by the plain constructor has no trends yet, and without them the trend of
    // each topic would read as 0.
    if (profile.topicTrendData.empty()) profile.GenerateTrendingTopics();
    const bool trends = DoesPostTrend(profile, currPost->topic);

    currPost->playerAge = Life().age;
    SocialUtils::UseSocialEnergy(POST_ENERGY_COST);
    HandleSocialMediaPostResults(*currPost, trends);
    // If the post waited in the event history, this also takes it out of there, so it can't be
    // sent from there a second time.
    profile.AddPost(currPost);

    const std::string deed = " posted on social media with tag <b>#" + GetTopicTag(currPost->topic) + "</b>.";
    const std::string reception =
        trends ? StringGreen("The topic was well received!") : StringRed("The topic didn't do so well...");
    const std::string results = ResultLines(*currPost);
    // Skipping leaves out this dialog alone. The energy is still spent, the diary still gets its
    // entry and the life is still saved.
    if (!skipModal)
        ModalManager::instance->CreateGenericConfirmModal(
            "New Post!", "You" + deed + "\n" + reception + "\n\n" + results, currPost->iconName);
    EventsManager::AddEvent("I" + deed + " " + reception + "\n" + results);

    // The feed may not be open, since a post can also be sent from under an outcome. It is redrawn
    // only now, when the profile has its new post.
    if (const auto feed = ModalManager::instance->Find<SocialMediaModal>()) feed->UpdateModal();
    TabManager::instance->UpdateOpenTab();
    SaveDataManager::instance->Save();
}

// Sends nothing and spends nothing by itself: it fills in a post at random and opens the dialog
// where the player can still change it.
void SocialMediaUtils::GenerateRandomPost() {
    CreateSocialMediaPostModal(SocialMediaPost{SocialMediaTopic::RANDOM, GetRandomFromList(RANDOM_POST_TITLES),
                                               GetRandomFromList(RANDOM_POST_CONTENT),
                                               GetRandomFromList(ImgHelpers::SocialMediaImgHelper::randomPostIcons)});
}

std::string SocialMediaUtils::GetPostEnergyReqString() {
    return NumbersWithCommasColored(-POST_ENERGY_COST) + " of " + NumbersWithCommas(Life().currSocialEnergy);
}
