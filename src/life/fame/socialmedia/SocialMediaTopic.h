// What a post is about, and what stories and the database call it.
#pragma once
#include <string_view>

// The names are more than labels: GetTopicTag makes the hashtag from them where a topic has no tag
// of its own, so renaming FLEX would change "#flex".
enum class SocialMediaTopic {
    GENERAL,
    TRAVEL,
    FRIENDS,
    ROMANCE,
    CAREER,
    CRIME,
    FLEX,
    CONFRONTATION,
    SHADY,
    UNEXPECTED,
    FAMILY,
    CELEBRATION,
    SAD,
    GIFT,
    RANDOM,
    MUSICIAN_GENERAL,
    MUSICIAN_SONG,
    MUSICIAN_PERFORMANCE,
    MUSICIAN_TOP_CHARTS,
    PRO_SPORT,
};

// Ties a topic to its word and its id. The word can differ from the enum's name: CONFRONTATION is
// "conflict" and GENERAL is "ordinary".
struct TopicName {
    SocialMediaTopic topic;
    std::string_view dispName;
    // Written out by hand and independent of the enum's order: GENERAL comes first there but has
    // id 10.
    int dbId;
};

// PRO_SPORT is never the topic of a story.
inline constexpr TopicName STORY_TOPICS[] = {
    {SocialMediaTopic::TRAVEL, "travel", 2},
    {SocialMediaTopic::FRIENDS, "friends", 3},
    {SocialMediaTopic::ROMANCE, "romance", 4},
    {SocialMediaTopic::CAREER, "career", 5},
    {SocialMediaTopic::CRIME, "crime", 6},
    {SocialMediaTopic::FLEX, "flex", 7},
    {SocialMediaTopic::CONFRONTATION, "conflict", 8},
    {SocialMediaTopic::SHADY, "shady", 9},
    {SocialMediaTopic::GENERAL, "ordinary", 10},
    {SocialMediaTopic::UNEXPECTED, "unusual", 11},
    {SocialMediaTopic::FAMILY, "family", 12},
    {SocialMediaTopic::CELEBRATION, "celebration", 13},
    {SocialMediaTopic::SAD, "sad", 15},
    {SocialMediaTopic::GIFT, "gift", 16},
    {SocialMediaTopic::RANDOM, "random", 17},
    {SocialMediaTopic::MUSICIAN_SONG, "song", 18},
    {SocialMediaTopic::MUSICIAN_PERFORMANCE, "performance", 19},
    {SocialMediaTopic::MUSICIAN_GENERAL, "musicians", 20},
    {SocialMediaTopic::MUSICIAN_TOP_CHARTS, "top", 21},
};

// TRAVEL for an id that no topic has.
constexpr SocialMediaTopic TopicOfDbId(int dbId) {
    // Id 8 finds CONFRONTATION, while 1 and 14 stand in no row and drop through to the fallback.
    for (const TopicName& name : STORY_TOPICS)
        if (name.dbId == dbId) return name.topic;
    return SocialMediaTopic::TRAVEL;
}
