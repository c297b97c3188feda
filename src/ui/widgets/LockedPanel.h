// What stands in place of something that isn't open yet. It is there while it is active.
#pragma once
#include "engine/Screen.h"

struct LockedPanel : ui::Screen {
    explicit LockedPanel(std::string why = {}) : text(std::move(why)) {}

    ui::Text text;
    SCREEN(LockedPanel, text)
};

// A lock that opens at an age.
struct LockedPanelUltra : LockedPanel {
    // `stringToPrint` is the diary's line for the year in which it opens.
    explicit LockedPanelUltra(int ageUnlock = 0, std::string stringToPrint = {});

    void UpdateTab(int age) { SetActive(age < ageUnlock); }
    // Once a year. Gives the line for the diary, which is empty in all years but one.
    [[nodiscard]] std::string CheckLock(int age);

    const int ageUnlock;
    const std::string stringToPrint;
};
