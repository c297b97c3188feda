// Two to five shows that promote an album.
#pragma once
#include "careers/music/albums/Album.h"
#include "careers/music/concerts/MusicPerformance.h"

struct MusicTour {
    enum class LevelOfSuccess { SUCCESS, FAIL, PERFECT };

    // The first upcoming one is the next stop. The performed ones include those that were cancelled.
    std::vector<std::shared_ptr<MusicPerformance>> upcomingPerformances, performedPerformances;
    int estimatedTotalFocus = 0;
    double totalCost = 0;
    Guid id;
    bool isCancelled = false, isComplete = false;
    double totalEarnings = 0, totalAttendees = 0, totalFocusUsed = 0, totalFollowerChange = 0;
    std::shared_ptr<Album> album = std::make_shared<Album>();  // The very one that its owner's map holds.
    LevelOfSuccess levelOfSuccess = LevelOfSuccess::SUCCESS;
    FIELDS(upcomingPerformances, performedPerformances, estimatedTotalFocus, totalCost, id, isCancelled, isComplete,
           totalEarnings, totalAttendees, totalFocusUsed, totalFollowerChange, album, levelOfSuccess)
};
