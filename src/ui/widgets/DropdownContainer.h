// One of many, picked from a list that opens, under a caption.
#pragma once
#include "engine/Screen.h"

struct DropdownContainer : ui::Screen {
    ui::Text label;
    ui::Choice dropdown;
    SCREEN(DropdownContainer, label, dropdown)

    // The colour is for pictures that are line icons.
    void Configure(std::string caption, std::optional<Color> iconColor = {});
    // The first of the new options is chosen.
    void SetDropdownOptions(std::vector<ui::Option> options);
    void SetDropdownOptions(const std::vector<std::string>& texts);
};
