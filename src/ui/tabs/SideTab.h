// One window of the house on the home screen.
#pragma once
#include "ui/widgets/Tags.h"

struct SideTab : ui::Screen {
    SideTab() { levelSlider.SetActive(false); }

    ui::Button tabBtn;
    ui::Picture icon;            // Its colour is the area's accent.
    ui::Picture toggledOverlay;  // There while the tab is open.
    NotifBadge notifBadge;
    ui::Text bannerText;  // A warning in place of its label, or empty.
    ui::Text levelText;   // Empty for an area without levels.
    ui::Slider levelSlider;
    SCREEN(SideTab, tabBtn, icon, toggledOverlay, notifBadge, bannerText, levelText, levelSlider)

    void ToggleOverlay(bool isOpen) { toggledOverlay.SetActive(isOpen); }
};
