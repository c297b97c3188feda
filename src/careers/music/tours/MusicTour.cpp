#include "careers/music/tours/MusicTour.h"

#include "careers/music/concerts/Scoring.h"
#include "util/ZtUtils.h"

using namespace MusicianUtils;
using namespace ZtUtils;
using Level = MusicPerformance::LevelOfSuccess;

namespace {

constexpr double POPULARITY_OF_GOOD_STOP = 8, POPULARITY_OF_PERFECT_STOP = 12, POPULARITY_SPREAD_PCT = 25;
constexpr double GOOD_SHARE_OF_A_SUCCESS = 0.4;

void Recount(MusicTour& tour) {
    tour.totalCost = tour.CalcTotalCost();
    tour.estimatedTotalFocus = 0;
    for (const auto& show : tour.upcomingPerformances)
        tour.estimatedTotalFocus += show->estimatedFocusCost = MusicTour::FULL_FOCUS;
}

bool WentWell(const MusicTour& tour, int outOf) {
    return std::ranges::count_if(tour.performedPerformances, &MusicPerformance::IsSuccOrPerf) >=
           GOOD_SHARE_OF_A_SUCCESS * outOf;
}

std::vector<MusicTour::ShowPtr> AllShowsOf(const MusicTour& tour) {
    auto shows = tour.upcomingPerformances;
    shows.insert(shows.end(), tour.performedPerformances.begin(), tour.performedPerformances.end());
    return shows;
}

}  // namespace

void MusicTour::SetAlbum(std::shared_ptr<Album> newAlbum) {
    album = std::move(newAlbum);
    for (const ShowPtr& show : upcomingPerformances) show->setList = album->GetAlbumSongs();
    Recount(*this);
}

void MusicTour::AddPerformance(ShowPtr show) {
    upcomingPerformances.push_back(std::move(show));
    Recount(*this);
}

void MusicTour::RemovePerformance(Guid showId) {
    std::erase_if(upcomingPerformances, [&](const ShowPtr& show) { return show->id == showId; });
    Recount(*this);
}

void MusicTour::MoveOn() {
    upcomingPerformances.front()->isNextOnTour = false;
    performedPerformances.push_back(upcomingPerformances.front());
    upcomingPerformances.erase(upcomingPerformances.begin());
}

void MusicTour::HandlePerformancePerformed(const MusicPerformance& show) {
    totalEarnings += show.earnings;
    totalAttendees += show.attendees;
    totalFocusUsed += show.focusUsed;
    totalFollowerChange += show.results.followerChange;
    for (const auto& song : show.setList) HandlePerformanceMasteryGain(*song, true);
    if (!show.IsSuccOrPerf()) return;
    const double gain =
        show.results.levelOfSuccess == Level::PERFECT ? POPULARITY_OF_PERFECT_STOP : POPULARITY_OF_GOOD_STOP;
    album->PopularityChange(ToInt(RandomPercentSymmetricalRounded(gain, POPULARITY_SPREAD_PCT, 2)));
}

void MusicTour::CalcLevelOfSuccess() {
    const auto& shows = performedPerformances;
    const auto isPerfect = [](const ShowPtr& show) { return show->results.levelOfSuccess == Level::PERFECT; };
    levelOfSuccess = std::ranges::all_of(shows, isPerfect) ? LevelOfSuccess::PERFECT
                     : WentWell(*this, int(shows.size()))  ? LevelOfSuccess::SUCCESS
                                                           : LevelOfSuccess::FAIL;
}

bool MusicTour::WasCutShort() const {
    return levelOfSuccess == LevelOfSuccess::FAIL && WentWell(*this, CountPerformedPerformances());
}

double MusicTour::CalcTotalCost() const {
    double cost = 0;
    for (const ShowPtr& show : upcomingPerformances) cost += show->totalCost;
    return cost;
}

double MusicTour::CalcMaxEarnings() const {
    double seats = 0;
    for (const ShowPtr& show : AllShowsOf(*this)) seats += show->venue->capacity;
    return seats * MusicPerformance::PERF_TICKET_PRICE_MAX;
}

int MusicTour::CountCancelledPerformances() const {
    return int(std::ranges::count_if(performedPerformances, &MusicPerformance::isCancelled));
}

int MusicTour::UniqueCountryCount() const {
    std::vector<int> countries;
    for (const ShowPtr& show : AllShowsOf(*this)) AddUnique(countries, show->venue->GetCountryID());
    return int(countries.size());
}
