// A tour is booked in one year and played at the next birthday, stop by stop. It pays when it ends.
#pragma once
#include "careers/music/tours/MusicTour.h"
#include "util/Task.h"

namespace MusicianUtils {

// TourPlanning.cpp

// Those without a planned tour.
std::vector<std::shared_ptr<Album>> GetTourEnabledAlbums();
// An album's way to be promoted.
Task<> AskTourModal(std::shared_ptr<Album> album);
Task<> ShowPlanTourModal(std::shared_ptr<Album> album = nullptr);
Task<> CancelUpcomingTour(std::shared_ptr<MusicTour> tour);

// OnTour.cpp

// The year's step. A tour that was left halfway goes on.
void HandleUpcomingTours();
// From no song played well to all of them, with the show's focus and ticket price.
std::pair<double, double> CalcPredictedScoreRange(const MusicPerformance& show);
// Both are for the next stop. The last one ends the tour.
void HandleTourPerfResults(const std::shared_ptr<MusicTour>& tour);
void CancelTourStop(const std::shared_ptr<MusicTour>& tour);
// Cancels the stops that are left, and pays. A tour ends only once.
void HandleTourResults(const std::shared_ptr<MusicTour>& tour, bool isCancelled);

}  // namespace MusicianUtils
