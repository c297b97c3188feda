// The tables of the game database, and what each of their cells may hold.
#pragma once
#include "util/TypedText.h"

#include <limits>
#include <string_view>
#include <vector>

namespace gamedata {

// In the order of their numbers, from 1.
inline constexpr std::string_view HOUSE_TYPES =
    "Apartment|Bungalow|Condo|Townhouse|Mansion|Detached House|Trailer|Castle|Cottage|Hut|Pagoda";

struct Column {
    enum class Type { TEXT, WHOLE, REAL };

    // The cell may be empty, which the database knows as NULL.
    Column Optional() const { return With(&Column::isOptional, true); }
    // No two rows have the same, whatever the capitals.
    Column Unique() const { return With(&Column::isUnique, true); }
    // The game looks rows of a long table up by it.
    Column Indexed() const { return With(&Column::isIndexed, true); }
    // A number that the database keeps as text.
    Column AsText() const { return With(&Column::isKeptAsText, true); }
    Column From(double least) const { return With(&Column::min, least); }
    Column Between(double least, double most) const { return From(least).With(&Column::max, most); }
    // Parted by "|".
    Column OneOf(std::string_view list) const { return With(&Column::words, list); }
    Column Holding(std::string_view token) const { return With(&Column::mustHold, token); }
    // Stands ready where players type a name, so it may be no longer than one: `taken` letters come before it.
    Column Typed(int taken = 0) const { return With(&Column::mostLetters, MOST_LETTERS_IN_NAME - taken); }
    // These two name another column of the same row.
    Column NotBelow(std::string_view column) const { return With(&Column::lowerBound, column); }
    Column Above(std::string_view column) const { return NotBelow(column).With(&Column::isBoundExcluded, true); }
    Column LinksTo(std::string_view table, std::string_view column) const {
        return With(&Column::linkedTable, table).With(&Column::linkedColumn, column);
    }

    std::string_view name;
    Type type = Type::TEXT;
    bool isOptional = false, isUnique = false, isIndexed = false, isKeptAsText = false, isBoundExcluded = false;
    double min = std::numeric_limits<double>::lowest(), max = std::numeric_limits<double>::max();
    int mostLetters = std::numeric_limits<int>::max();
    std::string_view words, mustHold, lowerBound, linkedTable, linkedColumn;

private:
    template <class Value> Column With(Value Column::* member, Value value) const {
        Column changed = *this;
        changed.*member = value;
        return changed;
    }
};

struct TableSchema {
    // Throws for a column that the table doesn't have.
    size_t IndexOf(std::string_view column) const;

    std::string_view name;
    std::vector<Column> columns;
    // Where in data/ it is written, unless that is a CSV file of its own.
    std::string_view source;
};

const std::vector<TableSchema>& Schema();

}  // namespace gamedata
