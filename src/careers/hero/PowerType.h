// The three kinds of power that heroes and villains have. Each beats the next, and the last the first.
#pragma once
#include "util/ZtUtils/Tables.h"

#include <string>

enum class PowerType { PHYSICAL, TRANSFORM, ELEMENTAL };

constexpr bool TypeIsStrong(PowerType pt1, PowerType pt2) { return (int(pt1) + 1) % 3 == int(pt2); }
constexpr bool TypeIsWeak(PowerType pt1, PowerType pt2) { return TypeIsStrong(pt2, pt1); }

// In lower case, which is also the key of its icon.
inline std::string PowerTypeKey(PowerType type) {
    constexpr const char* KEYS[] = {"physical", "transform", "elemental"};
    return ZtUtils::RowOf(KEYS, type);
}
