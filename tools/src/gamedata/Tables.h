// The game's data in memory, between its text files and the database. Every row remembers where it was written.
#pragma once
#include "gamedata/Schema.h"

#include <map>
#include <optional>
#include <string>

namespace gamedata {

struct Origin {
    std::string file;  // inside data/
    int line = 1;
};

// What is wrong, and what to do about it.
struct Problem {
    Origin origin;
    std::string text;

    std::string ToString() const;
};
using Problems = std::vector<Problem>;

struct Row {
    // An empty cell is NULL.
    const std::string& operator[](std::string_view column) const { return cells[schema->IndexOf(column)]; }
    std::string& operator[](std::string_view column) { return cells[schema->IndexOf(column)]; }
    // Nothing for a cell that is empty or no number.
    std::optional<double> Number(std::string_view column) const;

    const TableSchema* schema;
    Origin origin;
    std::vector<std::string> cells;
};

struct Table {
    // An empty row at the end. It moves when the next one is added.
    Row& Add(Origin origin);
    // Where a row that is missing belongs.
    Origin Home() const;

    const TableSchema* schema;
    std::vector<Row> rows;
};

// By name.
using Tables = std::map<std::string_view, Table>;
Tables EmptyTables();

std::optional<double> ParseNumber(std::string_view text);

}  // namespace gamedata
