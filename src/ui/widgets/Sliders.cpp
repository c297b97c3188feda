/*
 * Turns slider positions into amounts and back, and tells a listener about them. A move by the
 * player comes in through onEnter and ValueAt, an amount from code through SetSliderValue, and
 * both end in TakeValue, which stores the amount, writes its text and calls the listener.
 * Configure sets the range and scale that both ways use.
 */
#include "ui/widgets/Sliders.h"

#include "ui/widgets/Tags.h"
#include "util/ZtUtils/Formats.h"
#include "util/ZtUtils/Numbers.h"

#include <algorithm>

constexpr double LAST_POSITION = 100;

SliderContainer::SliderContainer() {
    slider.onEnter = [this] { TakeValue(ValueAt(slider.Get())); };
}

void SliderContainer::Configure(std::string label, double from, double to, bool isMoney, OnChanged onSliderChanged,
                                bool isScaled, bool isAdjusted, Format formatFunction) {
    settings = {from, to, isMoney, isScaled, isAdjusted, std::move(onSliderChanged), std::move(formatFunction)};
    // Whole steps need a range wider than 1 and a whole start: 0 to 50 gets a step of 1, but 0 to
    // 1 and 0.5 to 10 get 0.
    const bool hasWholeSteps = to - from > 1 && from == std::floor(from);
    if (isScaled || isAdjusted) slider.Offer({0, LAST_POSITION, 1});
    else slider.Offer({from, to, hasWholeSteps ? 1.0 : 0.0});
    slider = slider.GetOffers().from;
    // Written directly and not through TakeValue, which would call the listener during the setup.
    adjustedValue = from;
    sliderLabel = std::move(label);
    sliderValue = GetFormattedText(from, isMoney);
}

void SliderContainer::SetSliderValue(double valueToSet) {
    // Keeps the amount in range: with 10 to 50, 80 becomes 50. If max lies below min, min wins.
    const double min = settings.min, max = settings.max, value = std::max(min, std::min(valueToSet, max));
    if (settings.isScaled) slider = ZtUtils::GetSliderValueFromScaledValue(min, max, value);
    else if (settings.isAdjusted) slider = ZtUtils::GetSliderValueFromAdjustedValue(min, max, value);
    else slider = value;
    // Not by way of the position, which would round it.
    TakeValue(value);
}

std::string SliderContainer::GetFormattedText(double value, bool isMoney) {
    return isMoney ? ZtUtils::MoneyFormat(value) : ZtUtils::NumbersWithCommas(value);
}

void SliderContainer::SetSliderFillColor(Color color) { slider.SetColor(IfBright(color)); }

// The scales round, so the ends are taken as they were given: "all my money" must be neither more nor less.
double SliderContainer::ValueAt(double position) const {
    const double min = settings.min, max = settings.max;
    if (!settings.isScaled && !settings.isAdjusted) return position;
    if (position <= 0) return min;
    if (position >= LAST_POSITION) return max;
    const auto scale = settings.isScaled ? ZtUtils::CalculateScaledSliderValue : ZtUtils::GetAdjustedSliderValue;
    return std::max(min, std::min(scale(min, max, position), max));
}

void SliderContainer::TakeValue(double value) {
    adjustedValue = value;
    const std::string own = settings.format ? settings.format(value) : "";
    // A format that returns an empty string leaves the value to the usual text.
    sliderValue = own.empty() ? GetFormattedText(value, settings.isMoney) : own;
    // Calls a copy, so the listener may run Configure, which replaces settings.onChanged, while it
    // is still at work.
    if (const OnChanged tell = settings.onChanged) tell(value);
}

SliderUnLocker::SliderUnLocker() { Unlock(); }

void SliderUnLocker::SetLockReq(int hearts) { lockReq = "x" + std::to_string(hearts); }

void SliderUnLocker::Lock() {
    slider = 0;
    sliderValue = "????";
    lockReq.SetActive(true);
}

void SliderUnLocker::UpdateSliderValue(double value) {
    slider = value;
    sliderValue = ZtUtils::NumbersWithCommas(value);
}
