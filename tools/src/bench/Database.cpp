// Opening the game database, and its commonest questions beside the bare statements that would answer them.
#include "BuildSettings.h"
#include "engine/Files.h"
#include "staticdata/DataService.h"
#include "staticdata/DatabaseFormat.h"
#include "staticdata/DatabaseHelper.h"

#include <benchmark/benchmark.h>

#define SQLITE_HAS_CODEC
#include <sqlite3.h>

namespace {

engine::Path Package() { return engine::PackagedPath(DatabaseFormat::FILE_NAME); }

// Checks no result itself: a wrong key shows only when the file is first read, so the callers look
// for errors at their first statement. The caller must close the connection.
sqlite3* OpenBare() {
    sqlite3* connection = nullptr;
    sqlite3_open_v2(Package().c_str(), &connection, SQLITE_OPEN_READONLY, nullptr);
    // The key must be set before the first statement. Taking 1 from sizeof drops the closing zero:
    // a literal of ten letters has a sizeof of 11. This holds for an array, not for a pointer.
    sqlite3_key(connection, BuildSettings::DATABASE_PASSPHRASE, sizeof BuildSettings::DATABASE_PASSPHRASE - 1);
    return connection;
}

void DatabaseOpeningAndFirstUse(benchmark::State& state) {
    for (auto _ : state) {
        // Made anew in each round and destroyed at its end, so every round pays for the opening
        // again.
        DataService service(Package(), BuildSettings::DATABASE_PASSPHRASE);
        benchmark::DoNotOptimize(DatabaseHelper(service).GetCountries().size());
    }
}
BENCHMARK(DatabaseOpeningAndFirstUse)->Unit(benchmark::kMillisecond);

// What the cipher takes to derive its key, which differs much between machines.
void DatabaseOpeningBare(benchmark::State& state) {
    for (auto _ : state) {
        sqlite3* connection = OpenBare();
        // Opening alone reads nothing. This small question makes SQLite read the file's header,
        // and so derive the key. Its message belongs to the connection and must be fetched before
        // the close.
        if (sqlite3_exec(connection, "PRAGMA user_version", nullptr, nullptr, nullptr))
            state.SkipWithError(sqlite3_errmsg(connection));
        sqlite3_close(connection);
    }
}
BENCHMARK(DatabaseOpeningBare)->Unit(benchmark::kMillisecond);

template <class Question> void Database(benchmark::State& state, Question ask) {
    // Opened ahead of the loop, so that the time is that of the questions alone.
    DataService::Shared().Open();
    DatabaseHelper database;
    for (auto _ : state) benchmark::DoNotOptimize(ask(database));
}
BENCHMARK_CAPTURE(Database, Event, [](DatabaseHelper& db) { return db.GetEvent(EventType::GENERAL, {30}); });
BENCHMARK_CAPTURE(Database, Name, [](DatabaseHelper& db) { return db.GetName("female", "Brazil"); });
BENCHMARK_CAPTURE(Database, Job, [](DatabaseHelper& db) { return db.GetJobByEdu(EduLevel()); });

// Prepared once, and no record made of its row.
void DatabaseBare(benchmark::State& state, const char* sql) {
    sqlite3* connection = OpenBare();
    sqlite3_stmt* statement = nullptr;
    if (sqlite3_prepare_v2(connection, sql, -1, &statement, nullptr)) state.SkipWithError(sqlite3_errmsg(connection));
    for (auto _ : state) {
        // One step is enough: ORDER BY RANDOM() has to go through every matching row before the
        // first comes out, and LIMIT 1 leaves no second. The reset lets the same statement run
        // again.
        sqlite3_step(statement);
        sqlite3_reset(statement);
    }
    // Must come before the close, which SQLite refuses while a statement is still open.
    sqlite3_finalize(statement);
    sqlite3_close(connection);
}
// The upper age is exclusive: at 30, an event for 20 to 30 is left out and one for 20 to 31 is
// found. No max_age means no upper end.
BENCHMARK_CAPTURE(DatabaseBare, Event,
                  "SELECT * FROM events WHERE event_type = 1 AND min_age <= 30 AND (max_age > 30 OR max_age IS NULL)"
                  " ORDER BY RANDOM() LIMIT 1");
BENCHMARK_CAPTURE(DatabaseBare, Name,
                  "SELECT * FROM Name WHERE name_set = 'portuguese' AND gender = 'female' ORDER BY RANDOM() LIMIT 1");

}  // namespace
