/*
 * Keeps the player's profile: the trend of each topic, a follower count held within bounds, and
 * two lists of shared posts. An event can wait in the history until it is sent, and AddPost then
 * moves that same object over to the posts.
 */
#include "life/fame/socialmedia/SocialMediaData.h"

#include "life/fame/socialmedia/SocialMediaUtils.h"
#include "ui/Theme.h"
#include "util/ZtUtils/Enums.h"
#include "util/ZtUtils/RichText.h"

#include <algorithm>

using namespace ZtUtils;

namespace {

// One topic is the talk of the year. Idle thoughts never trend.
constexpr IntRange USUAL_TREND = {0, 100}, TOP_TREND = {80, 100}, IDLE_TREND = {0, 15};
// Far above the last level of fame. Followers grow by a share of themselves, and must stay a number.
constexpr double MOST_FOLLOWERS = 1e100;

}  // namespace

SocialMediaPost::SocialMediaPost(SocialMediaTopic topic, std::string title, std::string desc, std::string iconName)
    : iconName(std::move(iconName)),
      title(std::move(title)),
      desc(std::move(desc)),
      hashtags(SocialMediaUtils::GenerateHashtags(topic)),
      topic(topic) {}

std::string SocialMediaPost::GetHashTagsDisplay() const {
    std::string tags;
    for (const std::string& tag : hashtags) tags += (tags.empty() ? "#" : " #") + tag;
    return StringColor(tags, Colors().socialMediaTagsColor);
}

std::shared_ptr<SocialMediaData> SocialMediaData::Create() {
    auto profile = std::make_shared<SocialMediaData>();
    profile->GenerateTrendingTopics();
    profile->username = SocialMediaUtils::GetRandomUsername();
    profile->profilePicID = SocialMediaUtils::GetRandomProfilePic();
    return profile;
}

// Replaces the whole table. It is filled before the top topic is picked, because the pick is made
// from its entries, and that topic's first draw then gives way to one from 80 to 100.
void SocialMediaData::GenerateTrendingTopics() {
    topicTrendData = {};
    for (const SocialMediaTopic topic : GetEnumValues<SocialMediaTopic>())
        topicTrendData[topic] = RandomRangeInclusive(topic == SocialMediaTopic::RANDOM ? IDLE_TREND : USUAL_TREND);
    const SocialMediaTopic top = GetRandomKeyValuePair(topicTrendData, SocialMediaTopic::RANDOM).first;
    topicTrendData[top] = RandomRangeInclusive(TOP_TREND);
}

int SocialMediaData::GetTrend(SocialMediaTopic topic) const { return GetValue(topicTrendData, topic); }

void SocialMediaData::ChangeFollowers(double changeAmount) {
    // Somebody with 5 followers who loses 10 is left with 3, not with -5.
    followers = std::clamp(followers + changeAmount, MIN_FOLLOWERS, MOST_FOLLOWERS);
}

void SocialMediaData::AddPost(std::shared_ptr<SocialMediaPost> smp) {
    // Compares pointers, so only this very post leaves the history, and one that never waited
    // there changes nothing. It must come before the insert, which moves the pointer away.
    std::erase(eventHistory, smp);
    posts.insert(posts.begin(), std::move(smp));
    totalPosts++;
}

void SocialMediaData::AddToEventHistory(std::shared_ptr<SocialMediaPost> smp) {
    eventHistory.insert(eventHistory.begin(), std::move(smp));
    // Each call adds one, so dropping one is enough to keep the limit.
    if (eventHistory.size() > MOST_EVENTS_IN_HISTORY) eventHistory.pop_back();
}
