// The heads of sections that fold away. `Fold { field: v.section; ... }` draws one over what it holds.
#pragma once
#include "engine/Screen.h"

// Starts open.
struct CollapsibleSection : ui::Screen {
    explicit CollapsibleSection(std::string heading = {});

    ui::Text title;
    ui::Button sectionBtn;  // Its label says what a press would do.
    ui::Toggle toggle;      // Whether it is open. It only tells.
    SCREEN(CollapsibleSection, title, sectionBtn, toggle)

    bool IsCollapsed() const { return !toggle.Get(); }
    // Whether the player may fold it.
    void ToggleActive(bool flag) { sectionBtn.SetInteractable(flag); }
};

// Starts closed, and sums up what it holds.
struct CollapsibleSkillDataButton : ui::Screen {
    ui::Text title, desc, dataValue;
    ui::Toggle toggle;  // Whether it is open.
    SCREEN(CollapsibleSkillDataButton, title, desc, dataValue, toggle)
};
