// The player's profile, followers and posts.
#pragma once
#include "life/fame/socialmedia/SocialMediaPost.h"
#include "util/OrderedMap.h"

#include <memory>

struct SocialMediaData {
    static constexpr double MIN_FOLLOWERS = 3;
    static constexpr size_t MOST_EVENTS_IN_HISTORY = 10;

    // Draws a name, a picture and this year's trends. The constructor draws nothing, and is for loading.
    static std::shared_ptr<SocialMediaData> Create();

    void GenerateTrendingTopics();
    // 0 for a topic that is newer than the table.
    int GetTrend(SocialMediaTopic topic) const;
    void ChangeFollowers(double changeAmount);
    void AddPost(std::shared_ptr<SocialMediaPost> smp);
    void AddToEventHistory(std::shared_ptr<SocialMediaPost> smp);

    int profilePicID = 0;
    std::string username;
    double followers = 0;
    OrderedMap<SocialMediaTopic, int> topicTrendData;     // From 0 to 100.
    std::vector<std::shared_ptr<SocialMediaPost>> posts;  // The newest first.
    double totalPosts = 0;
    std::vector<std::shared_ptr<SocialMediaPost>> eventHistory;  // What can still be posted, the newest first.
    FIELDS(profilePicID, username, followers, topicTrendData, posts, totalPosts, eventHistory)
};
