/*
 * Bounds, percentages, growth and slider scales, computed from the arguments alone. The clamping
 * changers share one body, which works in doubles and also reports the change made. Both slider
 * scales come as a pair, one function from position to value and one back, and a pair must be
 * given the same min and max to match.
 */
#include "util/ZtUtils/Numbers.h"

#include <algorithm>

namespace ZtUtils {

// With 95, a change of 10 and a maximum of 100, the value becomes 100 and the result is 5.
int ChangeIntRespectMinMax(int& valueToChange, int change, int min, int max) {
    double value = valueToChange;  // Holds every sum of two whole numbers.
    const double applied = ChangeDoubleRespectMinMax(value, change, min, max);
    valueToChange = ToInt(value);
    return ToInt(applied);
}

double ChangeDoubleRespectMinMax(double& valueToChange, double change, double min, double max) {
    const double before = valueToChange, sum = before + change;
    valueToChange = sum > max ? max : std::max(sum, min);
    // A value that starts out of bounds is pulled in, so the result can oppose the change: 120
    // plus 5 with a maximum of 100 gives -20.
    return valueToChange - before;
}

double ChangeDoubleRespectMin(double& valueToChange, double change, double min) {
    return ChangeDoubleRespectMinMax(valueToChange, change, min, std::numeric_limits<double>::infinity());
}

int GetIntRespectMinMax(int valueToCheck, int min, int max) { return std::max(min, std::min(valueToCheck, max)); }

double GetDoubleRespectMinMax(double valueToCheck, double min, double max) {
    return std::max(min, std::min(valueToCheck, max));
}

double RoundDown(double number, int decimalPlaces) {
    const double scale = std::pow(10.0, decimalPlaces);
    // The floor also lowers negative numbers: -1.25 to one decimal gives -1.3.
    return std::floor(number * scale) / scale;
}

double PercentageChange(double oldValue, double newValue, double valueOnZero) {
    if (oldValue == 0) return newValue > 0 ? valueOnZero : -valueOnZero;
    return Round(PercentDifference(oldValue, newValue), 2);
}

double PercentageDifference(double value1, double value2, double valueOnZero, bool absolute) {
    if (value1 == 0) return PercentageChange(0, value2, valueOnZero);
    // 110 against 90 gives 20, because the gap of 20 is measured against their mean of 100.
    const double percent = Round((value1 - value2) / ((value1 + value2) / 2) * 100, 2);
    return absolute ? std::abs(percent) : percent;
}

double PercentDifference(double orig, double newVal, bool getAbsolutePct) {
    const double percent = (newVal - orig) / orig * 100;
    return getAbsolutePct ? std::abs(percent) : percent;
}

// Taking the size first lets both 20 and -20 give 0.8 when the flag is set.
double MultFromPct(double pct, bool pctShouldBeNeg) { return 1 + (pctShouldBeNeg ? -std::abs(pct) : pct) / 100; }

int CalculateExponentialGains(int startValue, double rate, int time) {
    // The cast picks the overload for doubles; without it this function would call itself forever.
    return ToInt(CalculateExponentialGains(double(startValue), rate, time));
}

double CalculateExponentialGains(double startValue, double rate, int time) {
    // Growth is continuous: 100 at a rate of 0.05 over 10 steps gives about 164.87.
    return startValue * std::exp(rate * time);
}

double CalculateExponentialDecay(double startValue, double rate, int time) {
    return CalculateExponentialGains(startValue, -rate, time);
}

namespace {

// The logarithms that a slider's hundred steps run through.
struct LogScale {
    // The logarithm of zero is minus infinity, so a scale from zero starts at this exponent
    // instead, a value of about 1.105.
    static constexpr double START_FOR_ZERO = 0.1;
    // Keeps the last value below the maximum, which often is all the money there is.
    static constexpr double MARGIN = 0.000001;

    // From 1 to 10,000, start is 0 and step about 0.0921, so position 50 gives about 100.
    LogScale(double min, double max)
        : start(min == 0 ? START_FOR_ZERO : std::log(min)), step((std::log(max) - MARGIN - start) / 100) {}

    // The step is computed from start, so start must stay declared first.
    double start, step;
};

}  // namespace

double CalculateScaledSliderValue(double min, double max, double sliderValue) {
    const LogScale scale(min, max);
    const double value = std::exp(scale.start + scale.step * sliderValue);
    // With a maximum of zero the step is minus infinity, and at position 0 the product is not a
    // number.
    return std::isnan(value) ? 0 : value;
}

double GetSliderValueFromScaledValue(double min, double max, double scaledValue) {
    const LogScale scale(min, max);
    return (std::log(scaledValue) - scale.start) / scale.step;
}

double GetAdjustedSliderValue(double min, double max, double currVal) {
    // From 10 to 20, position 33 gives 13.3 and so 14, which the inverse turns into position 40.
    return std::ceil((max - min) * currVal / 100 + min);
}

double GetSliderValueFromAdjustedValue(double min, double max, double adjustedValue) {
    return (adjustedValue - min) * 100 / (max - min);
}

}  // namespace ZtUtils
