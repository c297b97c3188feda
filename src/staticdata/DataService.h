// The connection to the encrypted game database. The data never changes, so a statement runs once for each set of
// values and its rows are kept; a random row is then one roll of the dice. Safe on any thread.
#pragma once
#include "util/Fields.h"
#include "util/ZtUtils/Picks.h"

#include <filesystem>
#include <functional>
#include <map>
#include <memory>
#include <mutex>
#include <optional>
#include <string>
#include <typeindex>
#include <variant>
#include <vector>

struct sqlite3;
struct sqlite3_stmt;

// A statement can only be a literal, so no value ever gets into its text.
struct Sql {
    consteval Sql(const char* text) : text(text) {}
    const char* text;
};

// The row that a running statement stands on. NULL reads as 0, as an empty text or as an empty optional.
class ResultRow {
public:
    explicit ResultRow(sqlite3_stmt* statement) : statement(statement) {}

    // A record's fields are filled from the columns of their names, in any case. A plain value is the first column.
    template <class Row> Row As() const {
        Row row{};
        if constexpr (Record<Row>) {
            row.EachField([this](const char* name, auto& field) {
                if constexpr (requires { Read(0, field); })
                    if (const auto column = Find(name)) Read(*column, field);
            });
        } else {
            Read(0, row);
        }
        return row;
    }

private:
    std::optional<int> Find(const char* name) const;
    void Read(int column, int& value) const;
    void Read(int column, bool& value) const;
    void Read(int column, double& value) const;
    void Read(int column, std::string& value) const;
    void Read(int column, std::optional<int>& value) const;

    sqlite3_stmt* statement;
};

class DataService {
public:
    using Values = std::vector<std::variant<int, std::string>>;

    // The one that the game ships with. It stays open for the whole process, since opening is slow on purpose.
    static DataService& Shared();

    DataService(std::filesystem::path packagedFile, std::string passphrase);
    ~DataService();

    // Makes the working copy in the private folder equal to the packaged file, and opens it for reading. The first
    // query does so by itself. Throws a message for the player; the next call tries again.
    void Open();

    template <class Row> const std::vector<Row>& Query(Sql sql, const Values& values = {}) {
        const std::lock_guard lock(mutex);
        Question question{sql.text, typeid(Row), values};
        auto answer = answers.find(question);
        if (answer == answers.end()) {
            auto rows = std::make_shared<std::vector<Row>>();
            Run(sql, values, [&](const ResultRow& row) { rows->push_back(row.As<Row>()); });
            answer = answers.emplace(std::move(question), std::move(rows)).first;
        }
        return *static_cast<const std::vector<Row>*>(answer->second.get());
    }

    // These two throw std::out_of_range when no row matches.
    template <class Row> const Row& First(Sql sql, const Values& values = {}) {
        const auto& rows = Query<Row>(sql, values);
        if (rows.empty()) ThrowNoRow(sql, values);
        return rows.front();
    }
    template <class Row = std::string> const Row& Any(Sql sql, const Values& values = {}) {
        if (const Row* row = AnyOrNull<Row>(sql, values)) return *row;
        ThrowNoRow(sql, values);
    }

    // These two give null when no row matches.
    template <class Row> const Row* FirstOrNull(Sql sql, const Values& values = {}) {
        const auto& rows = Query<Row>(sql, values);
        return rows.empty() ? nullptr : &rows.front();
    }
    template <class Row> const Row* AnyOrNull(Sql sql, const Values& values = {}) {
        const auto& rows = Query<Row>(sql, values);
        return rows.empty() ? nullptr : &rows[ZtUtils::RandomRange(0, int(rows.size()))];
    }

    // Up to `count` different rows, in random order.
    template <class Row> std::vector<Row> Some(int count, Sql sql, const Values& values = {}) {
        return ZtUtils::GetRandomElementsFromList(Query<Row>(sql, values), count);
    }

private:
    using Question = std::tuple<const void*, std::type_index, Values>;

    [[noreturn]] static void ThrowNoRow(Sql sql, const Values& values);
    // These need the lock.
    void Connect();
    void Disconnect();
    sqlite3_stmt* Prepared(Sql sql);
    void Run(Sql sql, const Values& values, const std::function<void(const ResultRow&)>& onRow);
    [[noreturn]] void ThrowFailure() const;

    const std::filesystem::path packagedFile;
    const std::string passphrase;
    std::mutex mutex;
    sqlite3* connection = nullptr;
    std::map<const void*, sqlite3_stmt*> statements;
    std::map<Question, std::shared_ptr<const void>> answers;
};
