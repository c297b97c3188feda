// One fact as a line, alone or in a list.
#pragma once
#include "engine/Screen.h"
#include "ui/widgets/DisplayTextData.h"

struct DisplayText : ui::Screen {
    ui::Picture icon;
    ui::Text labelText, valueText;
    SCREEN(DisplayText, icon, labelText, valueText)

    void UpdateObj(const DisplayTextData& data);
};
