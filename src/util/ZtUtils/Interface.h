// What screens of all areas do with their fields, and actions that wait. Main thread only.
// To show or hide a field, use its own SetActive.
#pragma once
#include "util/Ranges.h"

#include <functional>

namespace ui {
class Field;
class List;
class Slider;
}  // namespace ui

namespace ZtUtils {

// Locks or frees every button in it, except those that are hidden or lie in something hidden.
void ToggleObjectButtons(ui::Field& parent, bool flag);

// The slider keeps its step.
void SetSliderRange(ui::Slider& slider, IntRange range);
void SetSliderRange(ui::Slider& slider, DoubleRange range);

void ScrollToTop(ui::List& list);
void ScrollToBottom(ui::List& list);

// Nobody can call these off: what the action uses must still be there. Where it may not be, use engine::After.
void DelayedExecute(double seconds, std::function<void()> action);
// At once when there is no delay.
void SmartRunAfter(double delay, std::function<void()> action);

}  // namespace ZtUtils
