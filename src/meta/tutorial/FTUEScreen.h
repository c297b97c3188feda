// One step of the tutorial: everything is dark but what it tells of. It can be left once there was time to read it.
#pragma once
#include "engine/Screen.h"

struct FTUEDataObj;

struct FTUEScreen : ui::Screen {
    static constexpr double delaySeconds = 2;

    ui::Picture icon;
    ui::Text titleText, descText;
    ui::Text anchor;                // Not to be read: the look finds by it what to light.
    ui::Toggle showsPage;           // Likewise.
    ui::Slider delayBar;            // The seconds that have passed, of those to wait.
    ui::Button clickToContinueBtn;  // The whole screen. Its label is the prompt.
    SCREEN(FTUEScreen, icon, titleText, descText, anchor, showsPage, delayBar, clickToContinueBtn)

    FTUEScreen();
    void ShowScreen(const FTUEDataObj& step);
    void HideScreen();
    void EnableClickToContinue();

private:
    std::shared_ptr<void> delay, eachFrame;
};
