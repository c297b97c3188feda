// The rules of the profile, its followers and the topics. Posting is in Posts.h.
#pragma once
#include "life/fame/socialmedia/SocialMediaData.h"
#include "util/Color.h"

#include <optional>

struct GameData;

// What a special career adds to the reach of every post.
struct FollowerBoost {
    std::string careerName, iconName;
    double multiplier = 1;
};

namespace SocialMediaUtils {

inline constexpr char FOLLOWER_CHANGE_STAT_CHANGE_LABEL[] = "Social Media Followers";
inline constexpr int TRENDING_TOPIC_THRESHOLD = 25;

// The profile. A life from before there were any gets one when it is first asked for.
SocialMediaData& GetProfile(GameData& gd);
std::string GetRandomUsername();
int GetRandomProfilePic();
int CountProfilePics();
// The icon's key. An id that no picture has gives the first.
std::string GetProfilePic(int profilePicID);
// "@sleepyOtter"
std::string GetDispUsername();
double GetTotalPostLikes();

// How every area changes the followers. It announces a new level of fame, and doesn't save.
void PlayerFollowerChange(double followerChange);
std::optional<FollowerBoost> GetFollowerBoost(const GameData& gd);
double GetT2FollowerGainMultiplier(const GameData& gd);

// Topics. The year brings new trends.
void HandleSocialMediaAdvance();
// "travel", "newsong"
std::string GetTopicTag(SocialMediaTopic topic);
// The topic's own, and one more.
std::vector<std::string> GenerateHashtags(SocialMediaTopic topic);
Color GetTopicColor(SocialMediaTopic topic);
// Whether a post about it does well this year. A musician's own news always does.
bool DoesPostTrend(const SocialMediaData& profile, SocialMediaTopic topic);

}  // namespace SocialMediaUtils
