// Two to five shows that promote an album.
#pragma once
#include "careers/music/albums/Album.h"
#include "careers/music/concerts/MusicPerformance.h"

struct MusicTour {
    enum class LevelOfSuccess { SUCCESS, FAIL, PERFECT };
    using ShowPtr = std::shared_ptr<MusicPerformance>;

    static constexpr int MIN_PERF_PER_TOUR = 2, MAX_PERF_PER_TOUR = 5;
    static constexpr int FULL_FOCUS = 45;  // What a stop is best played with, however long its set list is.

    std::string GetTourName() const { return album->name + " Tour"; }
    bool HasAlbum() const { return !album->id.IsEmpty(); }
    // Every show plays its songs.
    void SetAlbum(std::shared_ptr<Album> newAlbum);

    void AddPerformance(ShowPtr show);
    void RemovePerformance(Guid showId);
    // The next stop is over, played or not.
    void MoveOn();
    // Adds a played stop to the totals, and to the album's popularity.
    void HandlePerformancePerformed(const MusicPerformance& show);
    void CalcLevelOfSuccess();
    // It failed, but only for the shows that never were.
    bool WasCutShort() const;

    // Of the shows that are still to come.
    double CalcTotalCost() const;
    // Full houses at the highest price.
    double CalcMaxEarnings() const;
    int CountCancelledPerformances() const;
    int CountPerformedPerformances() const { return int(performedPerformances.size()) - CountCancelledPerformances(); }
    int UniqueCountryCount() const;

    // The first upcoming one is the next stop. The performed ones include those that were cancelled.
    std::vector<ShowPtr> upcomingPerformances, performedPerformances;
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
