// From real numbers to round ones. An exact half goes to the even neighbour, and nothing overflows: what is too large
// becomes the largest whole number there is, and what is no number becomes 0.
#pragma once
#include <cmath>
#include <cstdint>
#include <limits>

inline double Round(double value, int decimals = 0) {
    const double scale = std::pow(10.0, decimals), scaled = value * scale;
    return std::abs(scaled) < 1e16 ? std::nearbyint(scaled) / scale : value;
}

// Cuts the fraction off, towards zero.
template <class Whole> Whole Truncate(double value) {
    using Limits = std::numeric_limits<Whole>;
    if (std::isnan(value)) return 0;
    if (value >= double(Limits::max())) return Limits::max();
    return value <= double(Limits::min()) ? Limits::min() : Whole(value);
}

inline int ToInt(double value) { return Truncate<int>(value); }
inline int64_t ToLong(double value) { return Truncate<int64_t>(value); }
inline int RoundToInt(double value) { return ToInt(std::nearbyint(value)); }
inline int64_t RoundToLong(double value) { return ToLong(std::nearbyint(value)); }
inline int FloorToInt(double value) { return ToInt(std::floor(value)); }
inline int CeilToInt(double value) { return ToInt(std::ceil(value)); }
