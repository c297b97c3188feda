// Arrays that are read by an enumeration. One whose rows don't match its values doesn't compile.
#pragma once
#include "util/ZtUtils/Enums.h"

#include <stdexcept>

namespace ZtUtils {

// How many rows a table by an enumeration has: one for each value from 0 on.
template <class Enum> inline constexpr size_t ROWS_BY = [] {
    constexpr auto KNOWN = enums::FindKnown<Enum>();
    static_assert(KNOWN.HasAll(), "Include this enumeration's header. Or has it outgrown LAST?");
    size_t rows = 0;
    while (KNOWN.isNamed[rows - enums::FIRST]) rows++;
    return rows;
}();

// Its row in such a table. A NONE, which stands before the others, has none.
template <class Enum, class Row, size_t ROWS> constexpr const Row& RowOf(const Row (&table)[ROWS], Enum value) {
    static_assert(ROWS == ROWS_BY<Enum>, "The table needs a row for each value, in the order of the enumeration");
    if (size_t(value) >= ROWS) throw std::out_of_range("No row of the table belongs to this value");
    return table[size_t(value)];
}

}  // namespace ZtUtils
