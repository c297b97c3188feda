// The face of a child who is left behind.
#pragma once
#include "engine/Screen.h"

struct Child;

struct HeirWindowObj : ui::Screen {
    ui::Picture face;
    SCREEN(HeirWindowObj, face)

    void UpdateObj(Child& child);
};
