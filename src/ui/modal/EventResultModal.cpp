#include "ui/modal/EventResultModal.h"

namespace {

constexpr double LOCKED_SECONDS = 1;

}  // namespace

EventResultModal::EventResultModal() {
    closeBtn = "Continue";
    closeBtn.SetInteractable(false);
}

void EventResultModal::OnShow() {
    unlocking = engine::After(LOCKED_SECONDS, [this] { closeBtn.SetInteractable(true); });
}
