/*
 * Shows what a choice changed, a row for each value that moved, and keeps the cross locked from
 * construction until a timer started in OnShow frees it.
 */
#include "ui/modal/EventResultModal.h"

namespace {

constexpr double LOCKED_SECONDS = 1;

}  // namespace

EventResultModal::EventResultModal() {
    socialMediaPostBtn.SetActive(false);
    closeBtn = "Continue";
    closeBtn.SetInteractable(false);
}

void EventResultModal::AddMeter(std::string label, std::string iconKey, int before, int after, ui::Slider::Ends ends) {
    if (after == before) return;
    auto row = std::make_shared<OutcomeMeterObj>();
    row->label = std::move(label);
    row->icon = std::move(iconKey);
    row->meter.Offer(ends);
    row->meter = after;
    // A change can go either way by the whole range: ends of 0 and 100 give -100 to 100, so a fall
    // from 80 to 20 fits as -60.
    row->gain.Offer({ends.from - ends.to, ends.to - ends.from});
    row->gain = after - before;
    meters.Add(row);
}

void EventResultModal::OnShow() {
    // Counted from the dialog's turn and not from its making, or the lock could run out while it
    // waits in a queue.
    unlocking = engine::After(LOCKED_SECONDS, [this] { closeBtn.SetInteractable(true); });
}
