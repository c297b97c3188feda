// One profile of the dating app.
#pragma once
#include "life/character/avatar/AvatarObject.h"

// A forward declaration is enough, because the card only takes a reference; the source file
// includes the full type.
struct Partner;

struct SocialCard : ui::Screen {
    AvatarObject avatar;
    ui::Text socialName, job, education, description;
    ui::Slider appearanceSlider;
    SCREEN(SocialCard, avatar, socialName, job, education, description, appearanceSlider)

    void UpdateContent(const Partner& candidate);
};
