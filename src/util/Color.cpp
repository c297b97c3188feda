/*
 * Writes a colour as eight hex digits, clamping channels outside 0 to 1 so each keeps two.
 */
#include "util/Color.h"

#include "util/Rounding.h"

#include <fmt/format.h>

#include <algorithm>

std::string Color::Hex() const {
    const auto byte = [](float channel) { return std::clamp(RoundToInt(channel * 255), 0, 255); };
    return fmt::format("{:02X}{:02X}{:02X}{:02X}", byte(r), byte(g), byte(b), byte(a));
}
