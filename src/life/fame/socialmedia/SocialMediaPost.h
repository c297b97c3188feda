// Something that happened, as the player tells it to their followers.
#pragma once
#include "life/fame/socialmedia/SocialMediaTopic.h"
#include "util/Fields.h"

#include <string>
#include <vector>

struct SocialMediaPost {
    SocialMediaPost() = default;
    // `desc` is in the first person. The hashtags are drawn.
    SocialMediaPost(SocialMediaTopic topic, std::string title, std::string desc, std::string iconName);

    // "#travel #globeTrotter", in the colour of tags.
    std::string GetHashTagsDisplay() const;

    std::string iconName, title, desc;
    double likes = 0, dislikes = 0, followerChange = 0;  // These and the age are set when it is posted.
    int playerAge = 0;
    std::vector<std::string> hashtags;
    SocialMediaTopic topic = SocialMediaTopic::GENERAL;
    FIELDS(iconName, title, desc, likes, dislikes, followerChange, playerAge, hashtags, topic)
};
