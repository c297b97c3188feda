// What rows are made from. A row adds its fields and an UpdateObj for its record.
#pragma once
#include "engine/Screen.h"

struct BaseListObj : ui::Screen {
    // What a list's OnItemSelected gets. The row sets it, if it likes.
    std::string ID;
};

// A row that can be picked or folded open. Its list sets these fields before each UpdateObj, which may still lock
// selectBtn. Its look is a SelectableRow, or in a grid a SelectableTile.
struct SelectableListObj : BaseListObj {
    SelectableListObj();

    ui::Button selectBtn;  // Hidden in a list that only shows.
    ui::Button expandBtn;  // Hidden in a list whose rows don't fold open.
    ui::Toggle isToggled;  // Whether it is chosen. Hidden in a list that keeps no choice.
    ui::Toggle isExpanded;
    SCREEN_FIELDS(selectBtn, expandBtn, isToggled, isExpanded)
};
