/*
 * Turns the last moment of a match and the chosen speed into a wait for the screen.
 */
#include "careers/sports/live/MatchPace.h"

#include "util/ZtUtils/Tables.h"

#include <algorithm>
#include <iterator>

namespace MatchPace {
namespace {

// In the order of a moment's kinds.
using Waits = double[4];
constexpr Waits READING = {1.1, 0.7, 1.6, 1.1}, HIGHLIGHT = {0, 0, 0.8, 0}, BREATHLESS = {0.6, 1.8, 1.8, 1.4};

constexpr double SECONDS_A_WORD = 0.3;  // of a screen reader

constexpr const char* NAMES[] = {"Slow", "Fast", "Max"};
constexpr int MOST_STEPS_A_FRAME = 4;

}  // namespace

double WaitAfter(const MatchMoment& moment) {
    if (speed == MatchSpeed::MAX) return 0;
    // Comes before the test for SLOW, so tense shots get the longer waits there too. A tense PLAY
    // on SLOW still falls through to READING, for 1.1 seconds instead of 0.6.
    if (moment.isTense && (moment.kind != MatchMoment::PLAY || speed == MatchSpeed::FAST))
        return BREATHLESS[moment.kind];
    if (speed == MatchSpeed::SLOW) return READING[moment.kind];
    return moment.isRare ? HIGHLIGHT[moment.kind] : 0;
}

// Words are spaces plus one: "What a goal" takes 0.9 seconds, and an empty text still counts as
// one word.
double SecondsToHear(const std::string& text) { return SECONDS_A_WORD * (std::ranges::count(text, ' ') + 1); }

int StepsAFrame() { return speed == MatchSpeed::MAX ? MOST_STEPS_A_FRAME : 1; }
const char* SpeedName() { return ZtUtils::RowOf(NAMES, speed); }
// Wraps around: after MAX, (2 + 1) % 3 is 0, which is SLOW.
void ChooseNextSpeed() { speed = MatchSpeed((int(speed) + 1) % std::size(NAMES)); }

}  // namespace MatchPace
