// A concert, planned or played. Gigs and the stops of a tour are concerts too.
#pragma once
#include "careers/music/concerts/MusicVenue.h"
#include "util/Guid.h"
#include "util/OrderedMap.h"

#include <memory>

struct FamousPerson;
struct Song;

struct MusicPerformance {
    enum class LevelOfSuccess { FAILED, SUCC, PERFECT };

    struct Results {
        double attendeesScore = 0, musicalScore = 0, setListScore = 0, finalTotalScore = 0;
        double perfActionMult = 1;
        double venueFameScore = 0, ticketFameScore = 0;
        double followerChange = 0;
        bool perfActionSucc = false, didPerfAction = false;
        std::string perfActionString;
        std::shared_ptr<Song> perfActionSong;
        LevelOfSuccess levelOfSuccess = LevelOfSuccess::FAILED;
        double tourFocusMult = 0, tourTicketMult = 0, finalScoreNoMusicalScore = 0;
        OrderedMap<Guid, bool> songPerfSuccDict;  // Whether each song was played well.
        FIELDS(attendeesScore, musicalScore, setListScore, finalTotalScore, perfActionMult, venueFameScore,
               ticketFameScore, followerChange, perfActionSucc, didPerfAction, perfActionString, perfActionSong,
               levelOfSuccess, tourFocusMult, tourTicketMult, finalScoreNoMusicalScore, songPerfSuccDict)
    };

    virtual ~MusicPerformance() = default;

    Guid id;
    std::string name;
    std::shared_ptr<MusicVenue> venue = std::make_shared<MusicVenue>();
    std::vector<std::shared_ptr<FamousPerson>> guestList;
    std::vector<std::shared_ptr<Song>> setList;
    bool isPast = false, performedThisYear = false;
    double attendees = 0, totalCost = 0, earnings = 0, ticketPrice = 1, focusUsed = 0;
    Results results;
    int estimatedFocusCost = 0;
    bool isCancelled = false, isNextOnTour = false, isOnTour = false;
    int timesNominated = 0;
    double tourRandSeed = 1;
    FIELDS(id, name, venue, guestList, setList, isPast, performedThisYear, attendees, totalCost, earnings, ticketPrice,
           focusUsed, results, estimatedFocusCost, isCancelled, isNextOnTour, isOnTour, timesNominated, tourRandSeed)
};
