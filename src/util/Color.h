// A colour, each channel from 0 to 1. The game's own are in ui/Theme.h.
#pragma once
#include "util/Fields.h"

#include <cstdint>
#include <string>

struct Color {
    static constexpr Color Rgb(uint32_t rgb) {
        return {float(rgb >> 16 & 255) / 255, float(rgb >> 8 & 255) / 255, float(rgb & 255) / 255, 1};
    }
    // The colour that lies `share` of the way to the other.
    constexpr Color Towards(Color other, float share) const {
        return {r + (other.r - r) * share, g + (other.g - g) * share, b + (other.b - b) * share,
                a + (other.a - a) * share};
    }
    // "RRGGBBAA"
    std::string Hex() const;
    bool operator==(const Color&) const = default;

    float r = 1, g = 1, b = 1, a = 1;
    FIELDS(r, g, b, a)
};
