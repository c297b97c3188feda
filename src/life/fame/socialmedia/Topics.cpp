// The colour and the hashtags of every topic.
#include "life/fame/socialmedia/SocialMediaUtils.h"
#include "util/ZtUtils/Enums.h"
#include "util/ZtUtils/Picks.h"
#include "util/ZtUtils/Strings.h"

using enum SocialMediaTopic;

namespace {

// These count as trending whatever their score. MUSICIAN_TOP_CHARTS isn't among them and has to
// reach the threshold like other topics.
const std::vector T2_TOPIC_TYPES = {MUSICIAN_SONG, MUSICIAN_GENERAL, MUSICIAN_PERFORMANCE};
constexpr uint32_t PLAIN = 0xD6E2EA, MUSICAL = 0xE7C0FF;

struct TopicDataObj {
    SocialMediaTopic topic;
    uint32_t color;
    // Tags parted by single spaces, so no tag can contain one. At least one must differ from the
    // topic's own tag, which GenerateHashtags removes before it draws.
    const char* tags;
    const char* own = nullptr;  // Where the topic's name is none that people would write.
};
// GENERAL has to stay first, because DataOf falls back on the first row. A new topic needs a row
// here, or it takes on the colour and the tags of GENERAL.
constexpr TopicDataObj TOPICS[] = {
    {GENERAL, PLAIN, "daily standard TheUsual everyday RoutineThings"},
    {TRAVEL, 0xD4ECBA, "globeTrotter MrWorldwide barefootTravel"},
    {FRIENDS, 0xC4E3FF, "friends GANG_GANG TheCrew homies"},
    {ROMANCE, 0xFFCAC2, "loveit hApPyTiMes amour romance"},
    {CAREER, 0xD1C2BD, "hustle thegrind career driven climbing grind"},
    {CRIME, 0xB6B6B6, "illicit criminal outlaw lawless"},
    {FLEX, 0xFFF9CB, "ballin bigflex StacksOnStacks money $$$$$"},
    {CONFRONTATION, 0xFFDAAE, "squareup 1v1me noyou UhOh disturbance cringe"},
    {SHADY, 0xC0C0C0, "sussy sus fishy crooked dubious devious"},
    {UNEXPECTED, PLAIN, "strange offbeat surprise irregular different"},
    {FAMILY, 0xB7E0DE, "fam familyLife MyFamily FamilyTime modernFamily"},
    {CELEBRATION, 0xF8EBB0, "happytimes woohoo goodtimes didit winner"},
    {SAD, 0xB6B6B6, "unhappyTimes emotionalDAMAGE BOOHOO iCriEveryTiem sadHours"},
    {GIFT, 0xE2AEB0, "generosity giftIdeas takeTHIS present gift"},
    {RANDOM, PLAIN, "random ehe teeehee wwwwww asdfasdf lulz whaaaat okayyy"},
    {MUSICIAN_GENERAL, MUSICAL, "musician spotlight artist", "musician"},
    {MUSICIAN_SONG, MUSICAL, "banger newtunes mybeats freshmusic hiptracks newrelease litmusic sauceysong", "newsong"},
    {MUSICIAN_PERFORMANCE, MUSICAL,
     "LiveMusic vibing concert TakeTheStage hearthesound rockthestage realmusic experience", "onstage"},
    {MUSICIAN_TOP_CHARTS, MUSICAL, "grateful achievement goat TopCharts best", "charts"},
    {PRO_SPORT, PLAIN, "athlete gameon fanlife victoryvibes passion", "prosport"},
};

// The reference points into the constant table, so callers may keep it.
const TopicDataObj& DataOf(SocialMediaTopic topic) {
    for (const TopicDataObj& row : TOPICS)
        if (row.topic == topic) return row;
    return TOPICS[0];
}

}  // namespace

namespace SocialMediaUtils {

std::string GetTopicTag(SocialMediaTopic topic) {
    const char* own = DataOf(topic).own;
    // FLEX has no tag of its own and becomes "flex", while MUSICIAN_SONG gives "newsong".
    return own ? own : ZtUtils::ToLower(ZtUtils::EnumName(topic));
}

std::vector<std::string> GenerateHashtags(SocialMediaTopic topic) {
    std::vector<std::string> others = ZtUtils::Split(DataOf(topic).tags, ' ');
    // Some lists hold the topic's own tag as well, such as "random" under RANDOM. Without this the
    // draw could give the same hashtag twice. The match is by exact case.
    std::erase(others, GetTopicTag(topic));
    return {GetTopicTag(topic), ZtUtils::GetRandomFromList(others)};
}

Color GetTopicColor(SocialMediaTopic topic) { return Color::Rgb(DataOf(topic).color); }

bool DoesPostTrend(const SocialMediaData& profile, SocialMediaTopic topic) {
    // The threshold itself counts: a score of 25 trends and 24 doesn't, unless the topic is one of
    // the musician's.
    return profile.GetTrend(topic) >= TRENDING_TOPIC_THRESHOLD || ZtUtils::Contains(T2_TOPIC_TYPES, topic);
}

}  // namespace SocialMediaUtils
