// One small picture in a strip of what an activity would raise or lower.
#pragma once
#include "engine/Screen.h"

struct StatGainPreviewObj : ui::Screen {
    StatGainPreviewObj();

    ui::Picture icon;
    ui::Text bkg;         // The sign and the colour of the change. Hidden until it has them.
    ui::Text slash{"/"};  // Between this and the next, where only one of them will change. Hidden at first.
    SCREEN(StatGainPreviewObj, icon, bkg, slash)

    void SetGreenBkg();
    void SetRedBkg();

private:
    void ShowBkg(std::string sign, Color color);
};
