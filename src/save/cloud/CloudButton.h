// The button that signs in, in the words of the platform that it signs in to.
#pragma once
#include "engine/Screen.h"

struct CloudButton : ui::Button {
    // `plainLabel` is for a platform that has no words of its own.
    explicit CloudButton(std::string plainLabel);
};
