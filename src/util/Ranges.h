// Closed ranges: age windows, bounds of stats, prices, the ends of sliders.
#pragma once
#include "util/Fields.h"
#include "util/OrderedMap.h"

#include <cstdlib>

template <class Number> struct ClosedRange {
    // Equal parts under the keys 0, 1, ..., each beginning where the one before ends. The last takes what is left over.
    OrderedMap<int, ClosedRange> SplitRange(int numberOfSplits) const {
        const int count = std::abs(numberOfSplits);
        OrderedMap<int, ClosedRange> parts;
        for (int i = 0; i < count; i++) {
            const Number width = (max - min) / count, start = min + width * i;
            parts[i] = {start, i == count - 1 ? max : start + width};
        }
        return parts;
    }
    bool operator==(const ClosedRange&) const = default;

    Number min = 0, max = 0;
    FIELDS(min, max)
};

using IntRange = ClosedRange<int>;
using DoubleRange = ClosedRange<double>;
