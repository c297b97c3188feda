/*
 * Blends the two keys around a position: with three keys, 0.75 lies halfway between the second and
 * third.
 */
#include "util/Gradient.h"

Color Gradient::Evaluate(double position) const {
    if (colorKeys.empty()) return {};
    // Leaving here at 1 keeps `before + 1` inside the list.
    if (position >= 1 || colorKeys.size() == 1) return colorKeys.back();
    const double place = position > 0 ? position * double(colorKeys.size() - 1) : 0;
    const size_t before = size_t(place);
    return colorKeys[before].Towards(colorKeys[before + 1], float(place - double(before)));
}
