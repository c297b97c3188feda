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

    using Songs = std::vector<std::shared_ptr<Song>>;
    using Guests = std::vector<std::shared_ptr<FamousPerson>>;

    static constexpr double PERF_TICKET_PRICE_MIN = 1, PERF_TICKET_PRICE_MAX = 200;
    // What each part can add to the score.
    static constexpr double ATTENDEE_WEIGHT = 40, MUSICAL_WEIGHT = 40, SET_LIST_WEIGHT = 20;
    static constexpr double PERFECT_SCORE = 100, SUCC_SCORE_MIN = 50, TOUR_PERF_SUCC_SCORE_MIN = 40;

    struct Results {
        // The level follows from it.
        void SetFinalScore(double finalScore, bool isTour);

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

    static std::shared_ptr<MusicPerformance> Create(std::string name, std::shared_ptr<MusicVenue> venue, Songs setList,
                                                    Guests guestList, double ticketPrice);
    virtual ~MusicPerformance() = default;
    virtual bool IsGig() const { return false; }

    std::string GetDisplayName() const { return "<b>" + name + "</b>"; }
    bool IsSuccOrPerf() const { return results.levelOfSuccess != LevelOfSuccess::FAILED; }

    Guid id;
    std::string name;
    std::shared_ptr<MusicVenue> venue = std::make_shared<MusicVenue>();
    Guests guestList;
    Songs setList;
    bool isPast = false, performedThisYear = false;
    // The cost is that of the venue and the guests on the day of booking.
    double attendees = 0, totalCost = 0, earnings = 0, ticketPrice = 1, focusUsed = 0;
    Results results;
    int estimatedFocusCost = 0;
    bool isCancelled = false, isNextOnTour = false, isOnTour = false;
    int timesNominated = 0;
    double tourRandSeed = 1;  // How hard this crowd is to please, around 1.
    FIELDS(id, name, venue, guestList, setList, isPast, performedThisYear, attendees, totalCost, earnings, ticketPrice,
           focusUsed, results, estimatedFocusCost, isCancelled, isNextOnTour, isOnTour, timesNominated, tourRandSeed)
};
