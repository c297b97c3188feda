// Colours that blend into each other along a way from 0 to 1.
#pragma once
#include "util/Color.h"

#include <vector>

struct Gradient {
    // The ends hold before 0 and after 1. Without colours it is white.
    Color Evaluate(double position) const;
    bool operator==(const Gradient&) const = default;

    // Evenly spread.
    std::vector<Color> colorKeys;
};
