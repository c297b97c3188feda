// Holds each cell against its column's description.
#include "gamedata/Validator.h"
#include "util/Utf8.h"
#include "util/ZtUtils/Strings.h"

#include <fmt/ranges.h>

#include <algorithm>
#include <cmath>
#include <unordered_map>

namespace gamedata {
namespace {

// The faults below are told as the rest of a sentence about the cell, and are empty when there is none.

std::string TextFault(const Column& column, const std::string& cell) {
    // front() and back() need at least one character. CheckColumn passes over empty cells before
    // it calls this.
    if (cell.front() == ' ' || cell.back() == ' ') return "has a blank at one end. Delete it.";
    if (!column.mustHold.empty() && !ZtUtils::Contains(cell, column.mustHold))
        return fmt::format("must hold {}.", column.mustHold);
    // The limit is held against the decoded text, as one letter can take several bytes of UTF-8.
    if (std::ssize(Utf8::Decode(cell)) > column.mostLetters)
        return fmt::format("is offered as a typed name, so it may have {} letters at most.", column.mostLetters);
    if (column.words.empty()) return {};
    const auto words = ZtUtils::Split(column.words, '|');
    if (std::count(words.begin(), words.end(), cell)) return {};
    return fmt::format("must be one of {}.", fmt::join(words, ", "));
}

std::string NumberFault(const Column& column, const std::string& cell, const Row& row) {
    const auto number = ParseNumber(cell);
    if (!number) return "must be a number.";
    // The spelling counts as well as the value: "3.0" and "1e3" are refused in a WHOLE column
    // although their values are whole.
    const bool isWhole = cell.find_first_of(".eE") == cell.npos && std::abs(*number) <= std::numeric_limits<int>::max();
    if (column.type == Column::Type::WHOLE && !isWhole) return "must be a whole number that fits 32 bits.";
    if (*number < column.min) return fmt::format("must be {} or more.", column.min);
    if (*number > column.max) return fmt::format("must be {} or less.", column.max);
    const auto bound = column.lowerBound.empty() ? std::nullopt : row.Number(column.lowerBound);
    // With a lower bound of 5, a 6 passes, a 4 fails, and a 5 passes unless isBoundExcluded.
    // Without a number to compare with, nothing more is asked.
    if (!bound || *number > *bound || (*number == *bound && !column.isBoundExcluded)) return {};
    return fmt::format("must {} {}.", column.isBoundExcluded ? "be above" : "not be below", column.lowerBound);
}

void CheckColumn(const Table& table, size_t index, Problems& problems) {
    const Column& column = table.schema->columns[index];
    std::unordered_map<std::string, const Row*> firstRows;
    for (const Row& row : table.rows) {
        const std::string& cell = row.cells[index];
        if (cell.empty()) {
            // Empty cells end here, so several of them don't clash in a column that isUnique.
            if (!column.isOptional) problems.push_back({row.origin, fmt::format("{} is empty. Fill it.", column.name)});
            continue;
        }
        std::string fault =
            column.type == Column::Type::TEXT ? TextFault(column, cell) : NumberFault(column, cell, row);
        if (column.isUnique) {
            // emplace leaves an entry that is already there, so this is the first row with that
            // text, or the present row if there was none. Capitals don't matter: "Anna" and "anna"
            // clash.
            const Row* first = firstRows.emplace(ZtUtils::ToLower(cell), &row).first->second;
            // This takes the place of a fault found above, so a cell is told of once.
            if (first != &row)
                fault = fmt::format("is also that of {}:{}. {}", first->origin.file, first->origin.line,
                                    table.schema->name == "events" ? "Change one's title." : "Change or delete one.");
        }
        if (!fault.empty()) problems.push_back({row.origin, fmt::format("{} \"{}\" {}", column.name, cell, fault)});
    }
}

}  // namespace

void CheckCells(const Tables& tables, Problems& problems) {
    for (const auto& [name, table] : tables)
        for (size_t index = 0; index < table.schema->columns.size(); index++) CheckColumn(table, index, problems);
}

}  // namespace gamedata
