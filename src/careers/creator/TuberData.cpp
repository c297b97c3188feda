#include "careers/creator/TuberData.h"

#include "careers/standings/Standings.h"
#include "progression/achievements/AchievementManager.h"
#include "staticdata/DatabaseHelper.h"
#include "util/ZtUtils.h"

using namespace AchievementUtils;
using namespace ZtUtils;

namespace {

// By tier, from 1.
constexpr double SPONSORS_WANT[] = {0, 100'000, 1'000'000};
constexpr double EVERYBODY = 8e9;
constexpr double SUBSCRIBING_VIEWERS = 0.9;
constexpr DoubleRange SUBSCRIBING_FANS = {0.1, 0.2};
constexpr int MOST_YEARS_TRENDING = 3;
constexpr double TOP_SUBSCRIBERS = 120e6, TOP_SUBSCRIBERS_STEP = 10e6;
constexpr Standings::Mark RANKING_MARKS[] = {{1e6, 1000}, {5e6, 500}, {10e6, 100}, {42e6, 50}, {80e6, 10}};

void Reach(const char* achievement, double value) { AchievementManager::UpdateAchievement(achievement, value, false); }

}  // namespace

void Channel::CalculateChannelType() {
    std::map<std::string_view, int> counts;
    int most = 0;
    channelType = VARIETY;
    for (const auto& video : videos) {
        if (++counts[video->vidType] <= most) continue;
        most++;
        channelType = video->vidType;
    }
}

int Channel::CalculateSponsorTier() const {
    return int(std::ranges::count_if(SPONSORS_WANT, [this](double wanted) { return subscribers >= wanted; }));
}

double Channel::CalcSubscribersFor(int sponsorTier) { return SPONSORS_WANT[sponsorTier - 1]; }

double Channel::CalculateTotalRevenue() const {
    double total = 0;
    for (const auto& video : videos) total += video->revenue;
    return total;
}

std::shared_ptr<Video> Channel::GetTopVideo() const {
    const auto top = std::ranges::max_element(videos, {}, [](const auto& video) { return video->views; });
    return top != videos.end() && (*top)->views > 0 ? *top : nullptr;
}

void Channel::AddVideo(Video video, bool isPopularCollab) {
    const Video& added = **videos.insert(videos.begin(), std::make_shared<Video>(std::move(video)));
    CalculateChannelType();
    Reach(TUBER_VIDEOS, double(videos.size()));
    if (added.isCollab) Reach(TUBER_COLLAB, ++collabCount);
    else if (added.quality == VideoUtils::BEST_QUALITY) Reach(TUBER_VID_QUALITY, 1);
    else if (added.quality <= VideoUtils::HORRIBLE_QUALITY) Reach(TUBER_BAD_VID_QUALITY, 1);
    if (added.isCollab && isPopularCollab) Reach(TUBER_POPULAR_COLLAB, ++popularCollab);
}

bool Channel::HasEverybody() const { return subscribers >= EVERYBODY; }

double Channel::CalculateSubscribersGain() {
    double gain = 0;
    for (const auto& video : videos)
        gain += video->viewGain * SUBSCRIBING_VIEWERS * video->likeRatio / 100 * RandomRangeInclusive(SUBSCRIBING_FANS);
    gain = std::clamp(gain, 0.0, std::max(0.0, EVERYBODY - subscribers));
    increasePercentage = gain > 0 ? VideoUtils::IncreaseOf(subscribers, gain) : 0;
    subscribers = std::min(Round(subscribers + gain), EVERYBODY);
    Reach(TUBER_SUBS, subscribers);
    return gain;
}

void TuberData::EnergyChange(int change) { energy = std::clamp(energy + change, 0, MAX_ENERGY); }

void TuberData::CalculateCurrTrending() {
    if (!currTrending.empty() && yearsTrending <= MOST_YEARS_TRENDING) return;
    yearsTrending = 0;
    currTrending = DatabaseHelper::instance->GetRandomVidType();
}

void TuberData::GenerateTopTubers() {
    topTubers.clear();
    for (const std::string& name : DatabaseHelper::instance->GetTopTuberNames())
        topTubers.push_back({name, TOP_SUBSCRIBERS - TOP_SUBSCRIBERS_STEP * RandomRangeInclusive(0, 3)});
}

void TuberData::HandlePlayerTopTuberRanking() {
    const double subscribers = channel.subscribers;
    double rank = Standings::PlaceBetween(RANKING_MARKS, subscribers).value_or(UNRANKED);
    if (subscribers > std::end(RANKING_MARKS)[-1].score)
        rank = double(
            std::ranges::count_if(topTubers, [&](const TopTuber& top) { return top.subscribers + 1 >= subscribers; }));
    playerRanking = RoundToInt(rank);
    if (rank < 100) Reach(TUBER_RANKING, 1 + (rank < 10) + (rank == 0));
}
