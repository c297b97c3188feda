/*
 * Writes all tables into a new encrypted SQLite file beside the target, then renames it over the
 * target. NewDatabase owns the connection and turns an unexpected SQLite result into an exception,
 * so a failure never gets as far as the rename. The file must get its key before the first
 * statement and be closed before it is moved.
 */
#include "gamedata/Writer.h"

#include "staticdata/DatabaseFormat.h"

#include <fmt/ranges.h>

#include <memory>

#define SQLITE_HAS_CODEC
#include <sqlite3.h>

namespace gamedata {
namespace {

const char* SqlType(const Column& column) {
    if (column.type == Column::Type::TEXT || column.isKeptAsText) return "TEXT";
    return column.type == Column::Type::WHOLE ? "INTEGER" : "REAL";
}

class NewDatabase {
public:
    NewDatabase(const std::filesystem::path& file, const std::string& passphrase) {
        sqlite3* opened = nullptr;
        const int result = sqlite3_open(file.c_str(), &opened);
        // Owned before the result is checked: a failed open usually still leaves a handle, which
        // has the error message and must be closed.
        connection.reset(opened);
        Expect(result);
        Expect(sqlite3_key(opened, passphrase.data(), int(passphrase.size())));
    }

    void Execute(const std::string& sql) {
        Expect(sqlite3_exec(connection.get(), sql.c_str(), nullptr, nullptr, nullptr));
    }

    void Add(const Table& table) {
        const TableSchema& schema = *table.schema;
        std::vector<std::string> definitions;
        for (const Column& column : schema.columns)
            definitions.push_back(fmt::format("\"{}\" {}", column.name, SqlType(column)));
        Execute(fmt::format("CREATE TABLE {} ({})", schema.name, fmt::join(definitions, ", ")));
        Insert(table);
        // Indexes come after the rows, so that they are built once and not updated with every
        // insert.
        for (const Column& column : schema.columns)
            if (column.isIndexed || (column.isUnique && column.type == Column::Type::WHOLE))
                Execute(fmt::format("CREATE INDEX {0}_by_{1} ON {0} (\"{1}\")", schema.name, column.name));
    }

private:
    // Every cell goes in as text; the column's type makes a number of it.
    void Insert(const Table& table) {
        // Three columns give "?, ?, ?".
        const std::vector<char> slots(table.schema->columns.size(), '?');
        const std::string sql = fmt::format("INSERT INTO {} VALUES ({})", table.schema->name, fmt::join(slots, ", "));
        sqlite3_stmt* insert = nullptr;
        Expect(sqlite3_prepare_v2(connection.get(), sql.c_str(), -1, &insert, nullptr));
        // Finalizes on an exception too, and before the connection closes, which SQLite refuses
        // while a statement is open.
        const std::unique_ptr<sqlite3_stmt, decltype(&sqlite3_finalize)> finalizeAtEnd(insert, sqlite3_finalize);
        for (const Row& row : table.rows) {
            // SQLITE_STATIC makes no copy, so the cell must stay in place until the step. A null
            // pointer binds NULL.
            for (int index = 1; const std::string& cell : row.cells)
                Expect(sqlite3_bind_text(insert, index++, cell.empty() ? nullptr : cell.c_str(), -1, SQLITE_STATIC));
            Expect(sqlite3_step(insert), SQLITE_DONE);
            // A statement must be reset before it can be bound again.
            Expect(sqlite3_reset(insert));
        }
    }

    void Expect(int result, int expected = SQLITE_OK) const {
        if (result != expected)
            throw std::runtime_error(fmt::format("Can't write the database: {}", sqlite3_errmsg(connection.get())));
    }

    std::unique_ptr<sqlite3, decltype(&sqlite3_close)> connection{nullptr, sqlite3_close};
};

}  // namespace

void WriteDatabase(const Tables& tables, const std::filesystem::path& file, const std::string& passphrase) {
    const std::filesystem::path aside = file.string() + ".tmp";
    // A file left by a failed run would already have the tables, and CREATE TABLE would fail.
    std::filesystem::remove(aside);
    {
        NewDatabase database(aside, passphrase);
        // Without a journal nothing can be rolled back, but a half-written file is never renamed.
        database.Execute("PRAGMA journal_mode = OFF; PRAGMA synchronous = OFF; BEGIN");
        for (const auto& [name, table] : tables) database.Add(table);
        database.Execute(fmt::format("PRAGMA user_version = {}; COMMIT", DatabaseFormat::SCHEMA_VERSION));
    }
    std::filesystem::rename(aside, file);
}

}  // namespace gamedata
