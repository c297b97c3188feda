/*
 * Shapes new rows by their schema, names a place to blame for missing ones, and gives cells one
 * strict reading as numbers.
 */
#include "gamedata/Tables.h"

#include <fmt/format.h>

#include <charconv>
#include <cmath>

namespace gamedata {

std::string Problem::ToString() const { return fmt::format("data/{}:{}: {}", origin.file, origin.line, text); }

std::optional<double> Row::Number(std::string_view column) const { return ParseNumber((*this)[column]); }

Row& Table::Add(Origin origin) {
    // One empty cell per column, so that a lookup by column stays inside cells.
    rows.push_back({schema, std::move(origin), std::vector<std::string>(schema->columns.size())});
    return rows.back();
}

Origin Table::Home() const {
    return {schema->source.empty() ? fmt::format("tables/{}.csv", schema->name) : std::string(schema->source)};
}

Tables EmptyTables() {
    Tables tables;
    for (const TableSchema& schema : Schema()) tables[schema.name].schema = &schema;
    return tables;
}

std::optional<double> ParseNumber(std::string_view text) {
    // from_chars takes a minus but refuses a plus.
    if (text.starts_with('+')) text.remove_prefix(1);
    double number = 0;
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    // The whole text must be used up, so "12a" is no number, and neither is "inf".
    if (error != std::errc() || end != text.data() + text.size() || !std::isfinite(number)) return {};
    return number;
}

}  // namespace gamedata
