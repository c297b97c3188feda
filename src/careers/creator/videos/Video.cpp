/*
 * Works out how good a video can be, how many views, likes and how much revenue a year brings it,
 * and the words that describe both. Before the upload, energy and money turn into a quality range,
 * and the inverse formula tells how much money is still of use. After it, CalculateViewGain
 * advances a video by one year, and its steps depend on their order because views is both input
 * and result.
 */
#include "careers/creator/videos/Video.h"

#include "core/GameData.h"
#include "util/ZtUtils.h"

using namespace ZtUtils;

namespace {

constexpr double VIRAL_CHANCE = 0.5, TRENDING_VIRAL_CHANCE = 1.5;
constexpr double TRENDING_FACTOR = 3, REVENUE_PER_VIEW = 2.0 / 75;
constexpr double QUALITY_PER_ENERGY = 0.5, MONEY_PER_QUALITY = 100'000, COLLAB_QUALITY = 50, LEAST_SHARE = 0.8;

// Upper ends, inclusive and in ascending order, since the first match wins: 40 is still "Bad",
// 40.5 is "Average". Anything above 99 falls through to "Perfect".
constexpr std::pair<double, const char*> QUALITY_WORDS[] = {
    {VideoUtils::HORRIBLE_QUALITY, "Horrible"}, {40, "Bad"}, {60, "Average"}, {80, "Good"}, {99, "Excellent"}};

// Names must be in lower case, because GetTypeImagePath lowers the type before it compares.
constexpr std::pair<std::string_view, const char*> TYPE_IMAGES[] = {
    {"cooking", "cooking"},
    {"review", "review"},
    {"podcast", "podcast"},
    {"beauty", "makeup"},
    {"documentary", "documentary"},
    {"music video", "music_video"},
    {"music", "music"},
    {"meme", "memes"},
    {"let's play", "controller"},
    {"skits", "film"},
    {"flex", "flex"},
    {"clickbait", "clickbait"},
};

// How much of the audience still comes, so many years after the upload.
double AgeFactor(int years) { return years <= 3 ? RandomRange(0.4, 0.5) : std::max(1 - 0.15 * years, 0.1); }
// Multiplies with AgeFactor, so age counts twice from the fifth year: 0.25 * 0.5 = 0.125. From the
// ninth year both stand at their floor, leaving 0.01.
double Decay(int years) { return years < 5 ? 1 : std::max(1 - 0.1 * years, 0.1); }

// A small channel's videos travel further beyond its subscribers.
double Reach(double audience) {
    if (audience <= 500'000) return RandomRangeInclusive(20, 24);
    return audience <= 10'000'000 ? RandomRangeInclusive(10, 14) : RandomRange(1.0, 1.5);
}

double ViralFactor(double views) {
    return views < 100'000 ? RandomRange(7.0, 10.0) : views < 1'000'000 ? RandomRange(4.0, 6.0) : RandomRange(1.0, 1.5);
}

// Recomputes the totals from all views instead of adding to them, so views must be up to date. For
// 1,000 views, quality 80 and draws of 0.75 and 0.97: 750 votes, 582 likes, 168 dislikes and a
// ratio of 77. Without votes the ratio keeps its old value.
void CalculateLikes(Video& video) {
    const double votes = RandomRange(0.7, 0.8) * video.views;
    video.likes = Round(votes * video.quality * RandomRange(0.95, 0.99) / 100);
    video.dislikes = std::max(0.0, Round(votes - video.likes));
    if (const double all = video.likes + video.dislikes; all > 0)
        video.likeRatio = int(std::clamp(video.likes / all * 100, 0.0, 100.0));
}

// The worst outcome is 80% of the best: a best of 50 gives 40 to 50. A best of 125 gives 100 to
// 100, which is why more than 100 is let in before the cut.
DoubleRange QualityUpTo(double best) {
    return {std::clamp(LEAST_SHARE * best, 1.0, VideoUtils::BEST_QUALITY), std::min(best, VideoUtils::BEST_QUALITY)};
}

// Solves QualityUpTo for a least value of 100, which takes a best of 100 / 0.8 = 125. Starting
// from 50, that is 75 * 100,000 = 7,500,000.
double MoneyToFill(double qualityWithoutMoney) {
    return (VideoUtils::BEST_QUALITY / LEAST_SHARE - qualityWithoutMoney) * MONEY_PER_QUALITY;
}

}  // namespace

// Changes nothing itself. CalculateViewGain sets beenViral, after which no further roll is made.
bool Video::RollViral() const { return !beenViral && HandleRoll(isTrending ? TRENDING_VIRAL_CHANCE : VIRAL_CHANCE); }

void Video::CalculateViewGain(double subscribers, bool isViral, bool isRigged) {
    const double audience = isCollab ? collabSubs : subscribers;
    const double regulars = audience * AgeFactor(yearsUploaded) + 10;
    viewGain = Round(regulars * Reach(audience) * Decay(yearsUploaded));
    if (isTrending) viewGain *= TRENDING_FACTOR;
    // Multiplies the views gathered before this year, so it has to come before views is updated.
    if (isViral) viewGain += ViralFactor(views) * views;
    if (isRigged) viewGain = Round(viewGain * VideoUtils::RIGGED_FACTOR);
    didTrend |= isTrending;
    beenViral |= isViral;

    // Needs the old view count as its base, while CalculateLikes needs the new one; the addition
    // must stay between them.
    increasePercentage = VideoUtils::IncreaseOf(views, viewGain);
    views = Round(views + viewGain);
    CalculateLikes(*this);
    revenue = viewGain * REVENUE_PER_VIEW;
}

DoubleRange VideoUtils::CalculateVidQuality(int energy, double money) {
    return QualityUpTo(QUALITY_PER_ENERGY * energy + money / MONEY_PER_QUALITY);
}

DoubleRange VideoUtils::CalculateCollabVidQuality(double money) {
    return QualityUpTo(COLLAB_QUALITY + money / MONEY_PER_QUALITY);
}

double VideoUtils::CalcMostUsefulMoney(int energy) { return MoneyToFill(QUALITY_PER_ENERGY * energy); }
double VideoUtils::CalcMostUsefulCollabMoney() { return MoneyToFill(COLLAB_QUALITY); }

std::string VideoUtils::GetVideoQualityString(double quality) {
    for (const auto& [upTo, word] : QUALITY_WORDS)
        if (quality <= upTo) return word;
    return "Perfect";
}

// A range of 56 to 70 is judged at 57 and 70 and reads "Average - Good"; 40 to 50 is judged at 41
// and 50 and reads just "Average".
std::string VideoUtils::GetVidQualityRangeString(DoubleRange quality) {
    // What is drawn lies above the least, and less than a point beyond a word's end doesn't earn the next word.
    const std::string worst = GetVideoQualityString(std::floor(quality.min) + 1),
                      best = GetVideoQualityString(std::floor(quality.max));
    return worst == best ? best : worst + " - " + best;
}

const char* VideoUtils::GetVideoWord(const std::string& videoType) {
    return ToLower(videoType).ends_with("video") ? "" : " video";
}

std::string VideoUtils::GetTypeImagePath(const std::string& videoType) {
    const std::string type = ToLower(videoType);
    if (type == "vlog") return Life().GetGender() == Gender::male ? "vlog_male" : "vlog_female";
    for (const auto& [name, image] : TYPE_IMAGES)
        if (name == type) return image;
    return "variety";
}

// The zero case avoids a division by zero. Otherwise it rounds to two decimals: a gain of 100 on
// 800 is 12.5.
double VideoUtils::IncreaseOf(double before, double gain) {
    return before == 0 ? 100 : Round(gain * 100 / before * 100) / 100;
}

std::string VideoUtils::GetIncreaseString(double percentage) {
    return percentage > 0 ? " (" + StringGreen("+" + GeneralNumber(percentage) + "%") + ")" : "";
}
