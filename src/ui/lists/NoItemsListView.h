// What stands where a list has no rows.
#pragma once
#include "engine/Screen.h"

struct NoItemsListView : ui::Screen {
    ui::Text labelText;
    ui::Picture icon;
    SCREEN(NoItemsListView, labelText, icon)

    void UpdateObj(std::string text, std::string iconName = {});
};
