/*
 * Switches buttons in a tree of fields, sets slider bounds, scrolls lists to their ends, and runs
 * actions after a wait or at once.
 */
#include "util/ZtUtils/Interface.h"

#include "engine/Loop.h"
#include "engine/Screen.h"

namespace ZtUtils {

void ToggleObjectButtons(ui::Field& parent, bool flag) {
    if (parent.GetKind() == ui::Kind::BUTTON) parent.SetInteractable(flag);
    // The starting field is switched even when it is hidden itself; only the fields below it are
    // checked.
    for (ui::Field* child : ui::ChildrenOf(parent))
        if (child->IsActive()) ToggleObjectButtons(*child, flag);
}

void SetSliderRange(ui::Slider& slider, IntRange range) {
    SetSliderRange(slider, DoubleRange{double(range.min), double(range.max)});
}

void SetSliderRange(ui::Slider& slider, DoubleRange range) {
    slider.Offer({range.min, range.max, slider.GetOffers().step});
}

void ScrollToTop(ui::List& list) {
    if (list.Count() > 0) list.ScrollTo(0);
}

void ScrollToBottom(ui::List& list) {
    if (list.Count() > 0) list.ScrollTo(list.Count() - 1);
}

// The action is taken by value, so it lives in the coroutine until the wait is over.
static Task<> RunAfter(double seconds, std::function<void()> action) {
    co_await engine::Seconds(seconds);
    action();
}

void DelayedExecute(double seconds, std::function<void()> action) {
    // An empty action is dropped here, since calling it later would throw.
    if (action) RunAfter(seconds, std::move(action));
}

void SmartRunAfter(double delay, std::function<void()> action) {
    if (delay > 0) DelayedExecute(delay, std::move(action));
    else if (action) action();
}

}  // namespace ZtUtils
