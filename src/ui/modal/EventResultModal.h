// What came of a choice. It can't be sent away in its first second, so that a hasty finger doesn't skip the story.
#pragma once
#include "engine/Loop.h"
#include "ui/modal/BaseModal.h"

// Something that the choice changed: where it stands now, and by how much it moved.
struct OutcomeMeterObj : ui::Screen {
    ui::Text label;
    ui::Picture icon;
    ui::Slider meter, gain;
    SCREEN(OutcomeMeterObj, label, icon, meter, gain)
};

struct EventResultModal : BaseModal {
    ui::List meters;
    ui::Text moneyText;
    ui::Slot socialMediaPostBtn;  // For an outcome that can be posted: see SocialMediaUtils::OfferPost.
    SCREEN(EventResultModal, meters, moneyText, socialMediaPostBtn)

    EventResultModal();
    // None for what stayed as it was.
    void AddMeter(std::string label, std::string iconKey, int before, int after, ui::Slider::Ends ends = {});

private:
    void OnShow() override;

    engine::Subscription unlocking;
};
