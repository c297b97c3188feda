// The small arithmetic that all areas share: bounds, percentages, growth, and the scales of sliders.
#pragma once
#include "util/Rounding.h"

namespace ZtUtils {

// These three change the value as far as the bounds allow, and give the change that was really made.
int ChangeIntRespectMinMax(int& valueToChange, int change, int min, int max);
double ChangeDoubleRespectMinMax(double& valueToChange, double change, double min, double max);
double ChangeDoubleRespectMin(double& valueToChange, double change, double min);

int GetIntRespectMinMax(int valueToCheck, int min, int max);
double GetDoubleRespectMinMax(double valueToCheck, double min, double max);

using ::Round;
using ::RoundToInt;
// Towards minus infinity.
double RoundDown(double number, int decimalPlaces);
inline int DoubleToInt(double d) { return ToInt(d); }

// To two decimals. From zero, it is `valueOnZero` for a rise and its negative for anything else.
double PercentageChange(double oldValue, double newValue, double valueOnZero = 100);
// How far the first lies above the second, measured against their mean. To two decimals.
double PercentageDifference(double value1, double value2, double valueOnZero = 100, bool absolute = false);
// Not rounded, and infinite from zero.
double PercentDifference(double orig, double newVal, bool getAbsolutePct = false);
// 20 gives 1.2, or 0.8 when it should be negative.
double MultFromPct(double pct, bool pctShouldBeNeg = false);

int CalculateExponentialGains(int startValue, double rate, int time);
double CalculateExponentialGains(double startValue, double rate, int time);
double CalculateExponentialDecay(double startValue, double rate, int time);

// Between a slider's position, 0 to 100, and a value on a logarithmic scale.
double CalculateScaledSliderValue(double min, double max, double sliderValue);
double GetSliderValueFromScaledValue(double min, double max, double scaledValue);
// The same on an even scale, whose values are rounded up.
double GetAdjustedSliderValue(double min, double max, double currVal);
double GetSliderValueFromAdjustedValue(double min, double max, double adjustedValue);

}  // namespace ZtUtils
