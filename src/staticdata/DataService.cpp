/*
 * Unpacks the packaged database into the private folder, opens that copy read-only with the
 * passphrase, and runs prepared statements on it. A query goes through Run, which gets its
 * statement from Prepared, and that connects first if need be. ResultRow then turns the current
 * row into C++ values. Connection, statements and kept answers are shared by all threads, so Open
 * and Query take the mutex before they touch them. Any failure while connecting closes everything
 * again, so that the next call starts afresh.
 */
#include "staticdata/DataService.h"

#include "BuildSettings.h"
#include "engine/Files.h"
#include "staticdata/DatabaseFormat.h"

#include <fmt/format.h>

#include <array>
#include <fstream>

#define SQLITE_HAS_CODEC
#include <sqlite3.h>

namespace {

// The problem completes a sentence, so it must start with a verb: "is missing" gives "The game's
// data is missing. Please update the game, ...".
std::runtime_error Unusable(std::string_view problem) {
    return std::runtime_error(fmt::format("The game's data {}. Please update the game, or install it again.", problem));
}

// Block by block, since holding both files whole slows every start.
bool AreAlike(const engine::Path& one, const engine::Path& other) {
    std::ifstream first(one, std::ios::binary), second(other, std::ios::binary);
    std::array<char, 1 << 15> firstBlock, secondBlock;
    // A file that can't be opened fails its stream at once, so the loop is skipped and the eof
    // test below answers false. That is how a missing copy counts as different.
    while (first && second) {
        // The last read usually falls short and fails the stream, but gcount still tells how much
        // arrived. A file of 40000 bytes is compared as 32768 and then 7232 bytes, and files of
        // different length differ in some block.
        const std::string_view expected(firstBlock.data(), first.read(firstBlock.data(), firstBlock.size()).gcount());
        const std::string_view found(secondBlock.data(), second.read(secondBlock.data(), secondBlock.size()).gcount());
        if (found != expected) return false;
    }
    // Both streams must have stopped at their end. If one stopped on a read error, the files don't
    // count as alike.
    return first.eof() && second.eof();
}

// Writes only when the copy is missing, damaged or left from another version.
engine::Path RefreshWorkingCopy(const engine::Path& packagedFile) {
    const engine::Path copy = engine::PrivateFolder() / packagedFile.filename();
    if (AreAlike(packagedFile, copy)) return copy;
    const auto packaged = engine::ReadFile(packagedFile);
    if (!packaged) throw Unusable("is missing");
    try {
        engine::ReplaceFile(copy, *packaged);
    } catch (const std::exception& error) {
        throw std::runtime_error(fmt::format(
            "The game's data could not be unpacked. Please free some storage and start the game again. ({})",
            error.what()));
    }
    return copy;
}

}  // namespace

DataService& DataService::Shared() {
    // Never destroyed: a worker may still be asking while the program ends.
    static auto* shared =
        new DataService(engine::PackagedPath(DatabaseFormat::FILE_NAME), BuildSettings::DATABASE_PASSPHRASE);
    return *shared;
}

DataService::DataService(std::filesystem::path packagedFile, std::string passphrase)
    : packagedFile(std::move(packagedFile)), passphrase(std::move(passphrase)) {}

DataService::~DataService() { Disconnect(); }

void DataService::Open() {
    const std::lock_guard lock(mutex);
    if (!connection) Connect();
}

void DataService::Connect() {
    const engine::Path file = RefreshWorkingCopy(packagedFile);
    try {
        // A failed open skips the key. SQLITE_OPEN_NOMUTEX turns off SQLite's own locking of the
        // connection, so our mutex must be held whenever it is used.
        if (sqlite3_open_v2(file.c_str(), &connection, SQLITE_OPEN_READONLY | SQLITE_OPEN_NOMUTEX, nullptr) ||
            sqlite3_key(connection, passphrase.data(), int(passphrase.size())))
            ThrowFailure();
        // The first read is also the first test of the passphrase.
        int version = 0;
        // Run asks Prepared, which would connect again if the connection weren't already set at
        // this point.
        Run("PRAGMA user_version", {}, [&](const ResultRow& row) { version = row.As<int>(); });
        if (version != DatabaseFormat::SCHEMA_VERSION) throw Unusable("belongs to another version of the game");
    } catch (...) {
        Disconnect();
        throw;
    }
}

void DataService::Disconnect() {
    // Statements go first, because sqlite3_close refuses to close a connection that still has
    // some. The exchanges leave both members empty, so a second call does nothing.
    for (const auto& [sql, statement] : std::exchange(statements, {})) sqlite3_finalize(statement);
    sqlite3_close(std::exchange(connection, nullptr));
}

sqlite3_stmt* DataService::Prepared(Sql sql) {
    if (!connection) Connect();
    // A reference into the map, so that preparing stores the handle there directly. The key is the
    // address of the literal, not its wording.
    sqlite3_stmt*& statement = statements[sql.text];
    if (!statement && sqlite3_prepare_v2(connection, sql.text, -1, &statement, nullptr)) ThrowFailure();
    return statement;
}

void DataService::Run(Sql sql, const Values& values, const std::function<void(const ResultRow&)>& onRow) {
    sqlite3_stmt* statement = Prepared(sql);
    // Also resets when a bind, a step or onRow throws. Otherwise the kept statement would still
    // stand in the middle of its rows at the next run.
    const std::unique_ptr<sqlite3_stmt, decltype(&sqlite3_reset)> resetAtEnd(statement, sqlite3_reset);
    // SQLite counts parameters from 1, so the first value fills ?1 or the first plain question
    // mark.
    for (int index = 1; const auto& value : values) {
        const auto* text = std::get_if<std::string>(&value);
        if (text ? sqlite3_bind_text(statement, index, text->data(), int(text->size()), SQLITE_TRANSIENT)
                 : sqlite3_bind_int(statement, index, std::get<int>(value)))
            ThrowFailure();
        index++;
    }
    int result;
    while ((result = sqlite3_step(statement)) == SQLITE_ROW) onRow(ResultRow(statement));
    // An error may come after some rows were handed out. Throwing here leaves Query before it
    // stores the answer, so half a list is never kept.
    if (result != SQLITE_DONE) ThrowFailure();
}

// Needs the connection still open, since SQLite's message for the last failed call is read from
// it.
void DataService::ThrowFailure() const {
    throw Unusable(fmt::format("can't be read ({})", sqlite3_errmsg(connection)));
}

void DataService::ThrowNoRow(Sql sql, const Values& values) {
    std::string message = fmt::format("The game database has no row for: {}", sql.text);
    for (const auto& value : values) std::visit([&](const auto& v) { message += fmt::format(" [{}]", v); }, value);
    throw std::out_of_range(message);
}

// A field without a column gets nothing and keeps its default. If two columns share a name, the
// first wins.
std::optional<int> ResultRow::Find(const char* name) const {
    for (int column = 0, count = sqlite3_column_count(statement); column < count; column++)
        if (sqlite3_stricmp(sqlite3_column_name(statement, column), name) == 0) return column;
    return {};
}

void ResultRow::Read(int column, int& value) const { value = sqlite3_column_int(statement, column); }

void ResultRow::Read(int column, bool& value) const { value = sqlite3_column_int(statement, column) != 0; }

void ResultRow::Read(int column, double& value) const { value = sqlite3_column_double(statement, column); }

void ResultRow::Read(int column, std::string& value) const {
    const auto* text = reinterpret_cast<const char*>(sqlite3_column_text(statement, column));
    // SQLite gives a null pointer for NULL, which a std::string can't be made from.
    value = text ? text : "";
}

void ResultRow::Read(int column, std::optional<int>& value) const {
    // The type has to be asked first, since sqlite3_column_int gives 0 for NULL and would hide the
    // difference.
    if (sqlite3_column_type(statement, column) == SQLITE_NULL) value.reset();
    else value = sqlite3_column_int(statement, column);
}
