// The Fame tab: where the player stands, and what the levels ahead will bring.
#pragma once
#include "engine/Screen.h"
#include "life/fame/FameUtils.h"

struct FamePerkListObj : ui::Screen {
    ui::Picture icon, lockContainer{"lock"};
    ui::Text fameLevelReqText, titleText, descText;
    SCREEN(FamePerkListObj, icon, lockContainer, fameLevelReqText, titleText, descText)

    void UpdateObj(const FamePerkData& perk);
};

struct FamePanel : ui::Screen {
    FamePanel();

    ui::Slider fameProgressSlider;
    ui::Text fameExpText, fameLevelText, fameTitleText;
    ui::Button socialMediaBtn{"Social Media"};
    ui::List perksListAdapter;
    ui::Slot sponsorsPage;  // Only for who has had to do with a sponsor.
    SCREEN(FamePanel, fameProgressSlider, fameExpText, fameLevelText, fameTitleText, socialMediaBtn, perksListAdapter,
           sponsorsPage)

    void UpdateFameTab();
};
