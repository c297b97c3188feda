// What came of a choice. It can't be sent away in its first second, so that a hasty finger doesn't skip the story.
#pragma once
#include "engine/Loop.h"
#include "ui/modal/BaseModal.h"

struct EventResultModal : BaseModal {
    // With social media: the button that posts the outcome, and the history of those that weren't posted.
    SCREEN(EventResultModal)

    EventResultModal();

private:
    void OnShow() override;

    engine::Subscription unlocking;
};
