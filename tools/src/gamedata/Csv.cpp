// Flat tables: the first line names the columns, quoting is that of RFC 4180, and "#" begins a line of comment.
#include "gamedata/Readers.h"

#include <fmt/ranges.h>

#include <algorithm>

namespace gamedata {
namespace {

// Reads a flat table from a text, cell by cell, and reports what it can't use. A cursor goes
// through the text once and counts the lines, while the reader finds the table by the file's name,
// checks the header and then adds the rows. HasMore must come before each TakeCells, since it
// passes over comments and blank lines. A wrong file name or header ends the reading, but a faulty
// line is reported and left out, and the next one is tried.
class CsvLines {
public:
    explicit CsvLines(std::string_view text) : rest(text) {
        Skip("\xEF\xBB\xBF");  // the mark that spreadsheets begin a file with
    }

    // Moves to the next line that holds cells.
    bool HasMore() {
        while (rest.starts_with('#') || IsAtLineEnd()) {
            // The end of the text also counts as a line end, so this is what ends the loop.
            if (rest.empty()) return false;
            SkipLine();
        }
        return true;
    }

    // Nothing when its quotes are wrong.
    std::optional<std::vector<std::string>> TakeCells() {
        std::vector<std::string> cells;
        bool isSound = true;
        // After a comma another cell follows even if nothing is left on the line: "a," gives two
        // cells, the second one empty.
        do isSound = Skip("\"") ? TakeQuoted(cells.emplace_back()) : TakePlain(cells.emplace_back());
        while (isSound && Skip(","));
        isSound = isSound && IsAtLineEnd();
        // Done for a faulty line too, so that reading goes on with the next one.
        SkipLine();
        if (!isSound) return {};
        return cells;
    }

    // Line breaks within quoted cells are counted too, so this must be read before TakeCells to
    // get a row's first line.
    int line = 1;

private:
    bool TakePlain(std::string& cell) {
        cell = Take(rest.find_first_of(",\r\n"));
        return cell.find('"') == std::string::npos;
    }

    bool TakeQuoted(std::string& cell) {
        while (true) {
            // In "a""b" this takes a, finds two quotes and adds one, then takes b and ends at the
            // single quote: a"b. A quote that is never closed uses up the rest of the text.
            cell += Take(rest.find('"'));
            if (!Skip("\"")) return false;
            if (!Skip("\"")) return true;
            cell += '"';
        }
    }

    bool IsAtLineEnd() const { return rest.empty() || rest.starts_with('\n') || rest.starts_with("\r\n"); }
    void SkipLine() { Take(rest.find('\n')), Skip("\n"); }
    bool Skip(std::string_view start) { return rest.starts_with(start) && !Take(start.size()).empty(); }

    std::string_view Take(size_t length) {
        // substr stops at the end of the text, so a failed find, which gives npos, takes all the
        // rest.
        const std::string_view taken = rest.substr(0, length);
        rest.remove_prefix(taken.size());
        line += int(std::count(taken.begin(), taken.end(), '\n'));
        return taken;
    }

    std::string_view rest;
};

}  // namespace

void ReadCsv(const Source& source, std::string_view text) {
    const auto found = source.tables.find(source.Stem());
    // The whole path is compared too, so a file of the same name in another place isn't taken for
    // the table.
    if (found == source.tables.end() || found->second.Home().file != source.file) {
        source.problems.push_back(
            {{source.file}, "No table is made from this file. Rename it, or add it to Schema.cpp."});
        return;
    }
    Table& table = found->second;
    std::vector<std::string> names;
    for (const Column& column : table.schema->columns) names.emplace_back(column.name);

    CsvLines lines(text);
    // The result isn't needed: an empty text gives one empty cell, which fails as a header below.
    lines.HasMore();
    const Origin top{source.file, lines.line};
    const auto header = lines.TakeCells();
    // The columns may stand in any order, but each must be there exactly once.
    if (!header || !std::is_permutation(header->begin(), header->end(), names.begin(), names.end())) {
        source.problems.push_back(
            {top, fmt::format("The first line must name the columns: {}", fmt::join(names, ","))});
        return;
    }
    while (lines.HasMore()) {
        const Origin origin{source.file, lines.line};
        const auto cells = lines.TakeCells();
        if (!cells) {
            source.problems.push_back(
                {origin, "A quote is astray. Put the whole cell in quotes, and double those in it."});
        } else if (cells->size() != names.size()) {
            source.problems.push_back(
                {origin, fmt::format("{} cells, but {} columns. Put a cell with a comma in quotes.", cells->size(),
                                     names.size())});
        } else {
            Row& row = table.Add(origin);
            // Cells are placed by the names in the header, as its order may differ from the
            // schema's.
            for (size_t index = 0; index < names.size(); index++) row[(*header)[index]] = (*cells)[index];
        }
    }
}

}  // namespace gamedata
