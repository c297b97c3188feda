// The player's level of fame and the way to the next, for the card that has everything about them.
#pragma once
#include "engine/Screen.h"

struct FameCard : ui::Screen {
    ui::Text fameLevelText, fameTitleText, fameExpText;
    ui::Slider fameExpSlider;
    ui::Button socialMediaBtn{"Social Media"};
    SCREEN(FameCard, fameLevelText, fameTitleText, fameExpText, fameExpSlider, socialMediaBtn)

    void UpdateObj();
};

// A level of fame beside a name: a team's, a saved life's. There is none at level 0.
struct FameBadge : ui::Screen {
    ui::Text fameLevel;
    SCREEN(FameBadge, fameLevel)

    void UpdateObj(int level);
};
