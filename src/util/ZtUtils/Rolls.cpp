/*
 * Draws numbers, rolls chances and picks by weight, all from the one shared stream of
 * Chance::Next. Whole numbers take a remainder of a draw, fractions take its high bits, and the
 * other functions build on these two. Since each draw moves the stream on, changing how many draws
 * a function makes, or their order, changes what the same seed gives afterwards.
 */
#include "util/ZtUtils/Rolls.h"

#include "util/Chance.h"
#include "util/Rounding.h"
#include "util/ZtUtils/Picks.h"

#include <fmt/format.h>

#include <algorithm>
#include <numbers>
#include <numeric>

namespace ZtUtils {

// The standard distributions differ from one library to the next, and a seed must live the same life everywhere.
static int64_t DrawBelow(int64_t count) { return int64_t(Chance::Next() % uint64_t(count)); }
// Keeps 53 bits, as many as a double holds exactly, so the result runs from 0 to just below 1.
static double DrawFraction() { return double(Chance::Next() >> 11) * 0x1p-53; }

int RandomRange(int start, int end) {
    if (start > end) throw std::invalid_argument(fmt::format("No number can be drawn from {} up to {}.", start, end));
    // The end is left out, so 0 to 3 gives 0, 1 or 2. Equal bounds give start without using up a
    // draw.
    return start == end ? start : RandomRangeInclusive(start, end - 1);
}

double RandomRange(double start, double end) { return start + DrawFraction() * (end - start); }

int RandomRangeInclusive(int start, int end) {
    const auto [low, high] = std::minmax(start, end);
    // Counted in 64 bits, as the full range of int holds more numbers than an int can count.
    return int(low + DrawBelow(int64_t(high) - low + 1));
}

int RandomRangeInclusive(IntRange intRange) { return RandomRangeInclusive(intRange.min, intRange.max); }

double RandomRangeInclusive(double start, double end) {
    return RandomRange(std::min(start, end), std::max(start, end));
}

double RandomRangeInclusive(DoubleRange range) { return RandomRangeInclusive(range.min, range.max); }

bool HandleWholeRoll(int chance) { return RandomRangeInclusive(0, 100) < chance; }

// The draw stays below 100, so a chance of 100 always succeeds and 0 never does.
bool HandleRoll(double chanceSuccess) { return RandomRange(0.0, 100.0) < chanceSuccess; }

// Each value owns as many slots as its weight, and negative weights count as zero. With weights 3,
// 0 and 5, slot 4 falls to 1, stays at 1, then drops to -4, which picks the third value.
int HandleWeightedChance(const OrderedMap<int, int>& possibilities) {
    if (possibilities.empty()) return 0;
    int64_t slots = 0;
    for (const auto& [value, weight] : possibilities) slots += std::max(weight, 0);
    // Without a positive weight nothing is drawn, which avoids a remainder by zero; slot stays 0
    // and the loop runs through to the throw.
    int64_t slot = slots > 0 ? DrawBelow(slots) : 0;
    for (const auto& [value, weight] : possibilities) {
        slot -= std::max(weight, 0);
        if (slot < 0) return value;
    }
    throw std::out_of_range("A weighted choice needs one weight above zero.");
}

double RandomPercentSymmetrical(double orig, double plusMinusPct) {
    // 200 with 10 percent gives a value between 180 and 220.
    return RandomRange(100 - plusMinusPct, 100 + plusMinusPct) / 100 * orig;
}

double RandomPercentSymmetricalRounded(double orig, double plusMinusPct, int decimalPlaces) {
    return ::Round(RandomPercentSymmetrical(orig, plusMinusPct), decimalPlaces);
}

// A value of the standard normal distribution, by the Box-Muller transform.
static double DrawNormal() {
    // One minus the fraction is never zero, so the logarithm stays finite.
    const double radius = std::sqrt(-2 * std::log(1 - DrawFraction()));
    return radius * std::cos(2 * std::numbers::pi * (1 - DrawFraction()));
}

double RandomRangeStdDevDynamic(double min, double max) {
    if (max <= min) return min;
    // The bell widens more slowly than the range. Over a span of 1 it is flat, and only the two ends come up.
    const double span = max - min, spread = span / std::log(span);
    // From 0 to 100 the centre is 50 and the spread about 21.7. Clamping comes after rounding, so
    // bounds that are not whole can be returned as they are.
    return std::max(min, std::min(max, ::Round((min + max) / 2 + spread * DrawNormal())));
}

int RandomRangeStdDevDynamic(IntRange intRange) { return ToInt(RandomRangeStdDevDynamic(intRange.min, intRange.max)); }

double RandomRangeStdDevDynamic(Range range) { return RandomRangeStdDevDynamic(range.min, range.max); }

// Start 5 and count 3 offer 5, 6 and 7, drawn without repeats; a larger size gives just those
// three.
std::vector<int> RandomRangeList(int start, int count, int size) {
    if (count < 0) throw std::invalid_argument(fmt::format("There is no list of {} numbers to draw from.", count));
    std::vector<int> numbers(count);
    std::iota(numbers.begin(), numbers.end(), start);
    return GetRandomElementsFromList(numbers, size);
}

Color RandomColor() {
    constexpr Color BLUE{0, 0, 1}, CYAN{0, 1, 1}, GREEN{0, 1, 0}, GREY{0.5, 0.5, 0.5}, MAGENTA{1, 0, 1}, RED{1, 0, 0},
        YELLOW = Color::Rgb(0xFFEB04);
    return GetRandomFromList({BLUE, CYAN, GREEN, GREY, MAGENTA, RED, YELLOW});
}

OrderedMap<int, Range> SplitRange(Range range, int numberOfSplits) { return range.SplitRange(numberOfSplits); }

}  // namespace ZtUtils
