// A tile that shows how something stands, and under that what a press would do: "No label", "Get signed".
#pragma once
#include "engine/Screen.h"

struct IconButtonWithCTA : ui::Screen {
    ui::Picture icon;
    ui::Text labelText, ctaText;
    ui::Button btn;
    SCREEN(IconButtonWithCTA, icon, labelText, ctaText, btn)

    // While it is locked it calls to nothing.
    void SetInteractable(bool on, std::string whatOpensIt = {}) {
        btn.SetInteractable(on, std::move(whatOpensIt));
        ctaText.SetActive(on);
    }
};
