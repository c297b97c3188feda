/*
 * Builds a show that has yet to be played, and later turns its score into a level of success.
 * Create sets only what is known at booking, so the results keep their defaults and the level
 * reads FAILED until SetFinalScore runs.
 */
#include "careers/music/concerts/MusicPerformance.h"

#include "util/ZtUtils/Rolls.h"

namespace {

constexpr double CROWD_SPREAD_PCT = 20;

}  // namespace

std::shared_ptr<MusicPerformance> MusicPerformance::Create(std::string name, std::shared_ptr<MusicVenue> venue,
                                                           Songs setList, Guests guestList, double ticketPrice) {
    auto show = std::make_shared<MusicPerformance>();
    show->id = Guid::NewGuid();
    show->name = std::move(name);
    show->venue = std::move(venue);
    show->setList = std::move(setList);
    show->guestList = std::move(guestList);
    show->ticketPrice = ticketPrice;
    // Rolled here, once, and not on the night.
    show->tourRandSeed = ZtUtils::RandomPercentSymmetrical(1, CROWD_SPREAD_PCT);
    return show;
}

void MusicPerformance::Results::SetFinalScore(double finalScore, bool isTour) {
    finalTotalScore = finalScore;
    // Limits are inclusive and tried from the top: 45 is SUCC on a tour but FAILED elsewhere.
    levelOfSuccess = finalScore >= PERFECT_SCORE                                          ? LevelOfSuccess::PERFECT
                     : finalScore >= (isTour ? TOUR_PERF_SUCC_SCORE_MIN : SUCC_SCORE_MIN) ? LevelOfSuccess::SUCC
                                                                                          : LevelOfSuccess::FAILED;
}
