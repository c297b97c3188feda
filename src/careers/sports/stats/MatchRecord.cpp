/*
 * Makes, adds up and shows tallies of matches, whether they come from a single result or are drawn
 * at random as an invented past.
 */
#include "careers/sports/stats/MatchRecord.h"

#include "util/ZtUtils.h"

#include <fmt/format.h>

using namespace ZtUtils;

namespace {

constexpr IntRange PAST_WINS = {5, 10}, PAST_LOSSES = {0, 17};
constexpr int MORE_WINS_A_TIER = 10, FEWER_LOSSES_A_TIER = 3;
constexpr double PAST_SPREAD_PCT = 25;
constexpr int EVEN_WIN_RATE = 50;

// The limits hold for the first draw; the percentage spread is put on top of it.
int DrawPast(int least, int most) {
    return ToInt(RandomPercentSymmetrical(RandomRangeInclusive(least, most), PAST_SPREAD_PCT));
}

}  // namespace

MatchRecord MatchRecord::Of(SportMatchResult result) {
    using enum SportMatchResult;
    return result == WIN ? WinRecord : result == LOSS ? LossRecord : TieRecord;
}

// Tier 2 draws its wins from 5 to 10 + 10 * 2 = 30 and its losses from 0 to 17 - 3 * 2 = 11. Ties
// stay 0.
MatchRecord MatchRecord::ForTier(int tier) {
    return {DrawPast(PAST_WINS.min, PAST_WINS.max + MORE_WINS_A_TIER * tier),
            DrawPast(PAST_LOSSES.min, PAST_LOSSES.max - FEWER_LOSSES_A_TIER * tier)};
}

MatchRecord MatchRecord::operator+(const MatchRecord& other) const {
    return {wins + other.wins, losses + other.losses, ties + other.ties};
}

// 100.0 keeps the division out of whole numbers, and max() avoids a division by zero: without wins
// and losses the rate is 0.
double MatchRecord::GetWinRate() const { return Round(100.0 * wins / std::max(1, wins + losses)); }

std::string MatchRecord::GetDisplayString() const {
    return fmt::format("W: {} L: {} WR: {}", Bold(StringGreen(std::to_string(wins))),
                       Bold(StringRed(std::to_string(losses))),
                       Bold(PercentageNumberColored(GetWinRate(), true, EVEN_WIN_RATE, false)));
}
