// The dice of the game. They draw from the calling thread's generator (Chance.h), so a seed repeats them all.
#pragma once
#include "util/Color.h"
#include "util/OrderedMap.h"
#include "util/Ranges.h"

#include <concepts>
#include <vector>

namespace ZtUtils {

using Range = DoubleRange;

// Without `end`, unless both are equal. Throws std::invalid_argument when the end lies before the start.
int RandomRange(int start, int end);
// Without `end`, which may lie on either side of `start`.
double RandomRange(double start, double end);

// Both ends count, and may come in either order.
int RandomRangeInclusive(int start, int end);
int RandomRangeInclusive(IntRange intRange);
// The ends in either order. A real number never quite reaches the upper one.
double RandomRangeInclusive(double start, double end);
double RandomRangeInclusive(DoubleRange range);

// Succeeds `chanceSuccess` times in 100.
bool HandleRoll(double chanceSuccess);
// Succeeds `chance` times in 101, so even 100 can fail.
bool HandleWholeRoll(int chance);
// The two have different odds, so neither takes the other's kind of number: HandleRoll(20.0) or HandleWholeRoll(20).
bool HandleRoll(std::integral auto) = delete;
bool HandleWholeRoll(std::floating_point auto) = delete;

// One of the keys, each as likely as its weight. 0 for an empty map; throws std::out_of_range when nothing has weight.
int HandleWeightedChance(const OrderedMap<int, int>& possibilities);

// `orig`, moved by up to that many percent either way.
double RandomPercentSymmetrical(double orig, double plusMinusPct);
double RandomPercentSymmetricalRounded(double orig, double plusMinusPct, int decimalPlaces = 0);

// A whole number of the range, most likely near its middle.
double RandomRangeStdDevDynamic(double min, double max);
int RandomRangeStdDevDynamic(IntRange intRange);
double RandomRangeStdDevDynamic(Range range);

// Up to `size` different numbers out of the `count` that begin at `start`.
std::vector<int> RandomRangeList(int start, int count, int size);

Color RandomColor();

// Equal tiers under the keys 0, 1, ...
OrderedMap<int, Range> SplitRange(Range range, int numberOfSplits);

}  // namespace ZtUtils
