// A wash of colours over everything, for a moment in which the world looks different. It takes no presses.
#pragma once
#include "engine/Screen.h"

struct RainbowPanel : ui::Screen {
    SCREEN(RainbowPanel)
};
