/*
 * Builds a tiny encrypted package for each test and questions it through DataService, which reads
 * from a working copy outside the package's folder. The fixture's service opens by itself at the
 * first query, so a test can damage, replace or remove either file before that moment. The tests
 * then check the answers, the state of the copy on disk, or the words of the error thrown.
 */
#include "staticdata/DataService.h"

#include "staticdata/DatabaseHelper.h"
#include "staticdata/MusicianDB.h"
#include "staticdata/SmallData.h"

#include <thread>

#define SQLITE_HAS_CODEC
#include <sqlite3.h>

using namespace testing;

namespace {

struct DatabaseFile : SmallDataTest {
    DatabaseFile() {
        // The text mixes line endings, a comment, a blank line, doubled quotes and a comma inside
        // quotes, and still means two rows.
        Build({{"tables/musician_venue.csv",
                "name,id,tier,icon,country_id\r\n# A comment\n\"Joe's \"\"Hole\"\", "
                "Downstairs\",1,0,bar,\n\nÉglise,2,1,hall,7"}});
    }

    static size_t CountVenues(DataService& from) { return from.Query<int>("SELECT id FROM musician_venue").size(); }
    static auto Says(const char* words) { return ThrowsMessage<std::runtime_error>(HasSubstr(words)); }
};

TEST_F(DatabaseFile, RowsComeBackAsTheyWereWritten) {
    // Columns find their fields by name in either case, so NAME fills name, and a column without a
    // field is passed over.
    const auto& venues =
        service.Query<MusicianDB::Venue>("SELECT name AS NAME, country_id, 5 AS unknown FROM musician_venue");
    ASSERT_EQ(venues.size(), 2u);
    EXPECT_EQ(venues[0].name, "Joe's \"Hole\", Downstairs");
    EXPECT_EQ(venues[0].country_id, std::nullopt);
    EXPECT_EQ(venues[1].name, "Église");
    EXPECT_EQ(venues[1].country_id, 7);
    EXPECT_EQ(service.First<int>("SELECT id FROM musician_venue WHERE name = ?", {venues[0].name}), 1);
    // Spliced into the SQL, this text would make the condition true for both rows; as a bound
    // value it matches neither.
    EXPECT_THROW(service.Any<int>("SELECT id FROM musician_venue WHERE name = ?", {"' OR ''='"}), std::out_of_range);
}

TEST_F(DatabaseFile, IsEncryptedAndReadOnly) {
    EXPECT_THAT(*engine::ReadFile(package), Not(HasSubstr("Downstairs")));
    EXPECT_THAT([&] { service.Query<int>("DELETE FROM musician_venue"); }, Says("readonly"));
    EXPECT_EQ(CountVenues(service), 2u);
}

TEST_F(DatabaseFile, ADamagedCopyIsRestoredAndASoundOneLeftAlone) {
    engine::WriteFile(workingCopy, "something else");
    EXPECT_EQ(CountVenues(service), 2u);
    // Set back an hour, so that even a rewrite with equal bytes would show in the time.
    const auto longAgo = std::filesystem::last_write_time(workingCopy) - std::chrono::hours(1);
    std::filesystem::last_write_time(workingCopy, longAgo);
    DataService second(package, PASSPHRASE);
    EXPECT_EQ(CountVenues(second), 2u);
    EXPECT_EQ(std::filesystem::last_write_time(workingCopy), longAgo);

    const std::string sound = *engine::ReadFile(package);
    std::string flipped = sound;
    flipped.back() ^= 1;
    // One bit changed at equal size, one byte short, and one byte too long.
    for (const std::string& damaged : {flipped, sound.substr(0, sound.size() - 1), sound + "x"}) {
        engine::WriteFile(workingCopy, damaged);
        DataService(package, PASSPHRASE).Open();
        EXPECT_TRUE(engine::ReadFile(workingCopy) == sound) << damaged.size();
    }
}

TEST_F(DatabaseFile, AnOpenOneOutlivesItsFolder) {
    service.Open();
    std::filesystem::remove_all(home.folder);
    EXPECT_EQ(CountVenues(service), 2u);
}

TEST_F(DatabaseFile, AnUnusablePackageSaysWhatToDoAndIsTriedAgain) {
    const std::string sound = *engine::ReadFile(package);
    DatabaseHelper database(service);
    const auto open = [&] { Await(database.Open()); };

    std::filesystem::remove(package);
    EXPECT_THAT(open, Says("is missing. Please update"));
    for (const std::string& damaged : {std::string(), std::string(5000, 'x'), sound.substr(0, 700)}) {
        engine::WriteFile(package, damaged);
        EXPECT_THAT(open, Says("Please update")) << damaged.size();
    }
    engine::WriteFile(package, sound);
    EXPECT_THAT([&] { DataService(package, "another").Open(); }, Says("can't be read"));
    // The same service has failed four times by now, so a failure must not be remembered.
    open();
    EXPECT_EQ(CountVenues(service), 2u);
}

TEST_F(DatabaseFile, OneOfAnotherVersionIsRefused) {
    sqlite3* connection = nullptr;
    sqlite3_open(package.c_str(), &connection);
    // The array's size counts the closing zero, which is no part of the key.
    sqlite3_key(connection, PASSPHRASE, sizeof PASSPHRASE - 1);
    ASSERT_EQ(sqlite3_exec(connection, "PRAGMA user_version = 999", nullptr, nullptr, nullptr), SQLITE_OK);
    sqlite3_close(connection);
    EXPECT_THAT([&] { service.Open(); }, Says("another version"));
}

TEST_F(DatabaseFile, ThreadsThatAskAtOnceShareOneAnswer) {
    std::array<const void*, 4> answers{};
    {
        // Leaving the block joins the threads, so all four addresses are written before they are
        // compared.
        std::vector<std::jthread> threads;
        for (const void*& answer : answers)
            threads.emplace_back([&] { answer = &service.Query<int>("SELECT id FROM musician_venue"); });
    }
    // Equal addresses, not just equal values, show that one result is shared.
    EXPECT_THAT(answers, Each(AllOf(NotNull(), answers[0])));
}

}  // namespace
