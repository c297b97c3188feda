// A word about somebody or something: `TagData{"Haunted", theme.hauntedTagBkg}`.
#pragma once
#include "util/Color.h"

#include <optional>
#include <string>

struct TagData {
    std::string text;
    // Every chip lies on the same quiet fill. Its word takes the first bright one of text, background and border.
    std::optional<Color> bkgColor = {}, borderColor = {}, textColor = {};
    std::string iconName = {};
    std::optional<Color> imgColor = {};
    double imgRotation = 0;  // Degrees, clockwise.
};
