// Real lives as documents: whole, and damaged.
#include "player/LongLife.h"
#include "save/SaveTest.h"
#include "save/SavedRecords.h"
#include "save/json/Limits.h"

#include <fmt/format.h>

namespace {

// Every value of a record as a line, found without the help of the code that saves.
struct Inventory {
    // Walks down through records, pointers and containers until it reaches plain values, each of
    // which becomes a line such as ".age = 28". The "?" tells an optional that holds false, "x? =
    // false", from an empty one, "x = false". Of a map entry both key and value are listed, so a
    // lost key shows as well.
    template <class T> void Add(const std::string& path, const T& value) {
        if constexpr (Record<T>) value.EachField([&](const char* name, auto& field) { Add(path + "." + name, field); });
        else if constexpr (std::is_enum_v<T>) Add(path, int(value));
        else if constexpr (std::same_as<T, Guid>) Add(path, value.ToString());
        else if constexpr (std::is_arithmetic_v<T> || std::same_as<T, std::string>)
            lines.push_back(fmt::format("{} = {}", path, value));
        else if constexpr (json::Optional<T>) value ? Add(path + "?", *value) : Add(path, false);
        else if constexpr (json::Shared<T>) value ? AddShared(path, *value) : Add(path, false);
        else if constexpr (requires { value.second; }) Add(path + ".key", value.first), Add(path, value.second);
        else
            for (int index = 0; const auto& element : value) Add(fmt::format("{}[{}]", path, index++), element);
    }
    // Addresses differ between the living record and the loaded one, so sharing is told by paths.
    // A record met again gives only a line like ".b is = .a", which also ends the walk if pointers
    // form a circle.
    template <class T> void AddShared(const std::string& path, const T& record) {
        const auto [first, isNew] = paths.emplace(&record, path);
        if (!isNew) Add(path + " is", first->second);
        else if constexpr (!std::is_polymorphic_v<T>) Add(path, record);
        else
            EXPECT_TRUE(SavedKinds::Any<T>([&]<class Kind> {
                // Only the exact kind matches, so the fields of the derived class are listed too.
                // Its name goes into the path, and a record that came back as another kind gives
                // other lines. A kind that is lacking in SavedKinds fails the expectation.
                if (typeid(record) == typeid(Kind)) Add(path + typeid(Kind).name(), static_cast<const Kind&>(record));
                return typeid(record) == typeid(Kind);
            }));
    }

    std::vector<std::string> lines;
    std::map<const void*, std::string> paths;
};

template <class T> std::vector<std::string> LinesOf(const T& record) {
    Inventory inventory;
    inventory.Add("", record);
    return inventory.lines;
}

using Documents = SaveTest;

TEST_F(Documents, ALivedLifeComesBackInEveryField) {
    player.Age(30);
    GrowOld(30);
    // The save has to be on the disk before it is read back below.
    ASSERT_TRUE(Await(Saves().SaveNow()));
    const auto life = LinesOf(Life()), account = LinesOf(Account());
    ASSERT_THAT(life, testing::Contains(testing::HasSubstr(" is = "))) << "Nothing is shared, so sharing isn't tested";
    EXPECT_EQ(LinesOf(*LifeOnDisk()), life);
    EXPECT_EQ(LinesOf(*AccountOnDisk()), account);
}

// In parts, so that each is quick.
struct DamagedDocuments : SaveTest, testing::WithParamInterface<int> {};

TEST_P(DamagedDocuments, AreReadOrRefusedAndNeverCrash) {
    constexpr int DOCUMENTS_A_PART = 2500;
    const char* const SPLINTERS[] = {"{",
                                     "}",
                                     "[",
                                     "]",
                                     ",",
                                     ":",
                                     "\"",
                                     "\\",
                                     "\\u",
                                     "null",
                                     "-",
                                     "1e999",
                                     "99999999999",
                                     "\"__id\":1,",
                                     "{\"__ref\":1}",
                                     "{\"__ref\":2}",
                                     "\"__type\":\"Child\",",
                                     "\xff"};
    GrowOld(2);
    Life().parent1 = Life().parent2 = nullptr;
    Life().friends.clear(), Life().siblings.clear(), Life().siblingsToSpawn.clear();
    // The lines below use children[0], so GrowOld must have left at least one child; resize would
    // otherwise add an empty pointer.
    Life().children.resize(1);
    Life().children[0]->realParent = nullptr;
    Life().partner = nullptr;
    Life().children[0]->otherSkills = Life().playerOtherSkills;
    Life().children[0]->bodyDataHistory.clear();
    const std::string good = DataSaver::TakeSnapshot(Life()).ToDocument();

    // Each part draws its own numbers, and the same seed repeats them: seed 7 gives 700 to 703 for
    // the four parts, and seed 8 starts at 800.
    std::mt19937_64 chance(TestSeed() * 100 + GetParam());
    int refused = 0;
    for (int count = 0; count < DOCUMENTS_A_PART; count++) {
        std::string text = good;
        // Stops at an empty text, since the remainder by a size of 0 is undefined.
        for (int harms = 1 + chance() % 3; harms > 0 && !text.empty(); harms--) {
            // Half of the harm is done where a value begins, since that gets furthest.
            size_t at = chance() % text.size();
            // Moves to just behind the next colon or brace. If none follows, `at` becomes
            // text.size(), the last position that the string functions below accept without
            // throwing.
            if (chance() % 2) at = std::min(text.find_first_of(":{", at), text.size() - 1) + 1;
            switch (chance() % 5) {
                case 0:
                    text.replace(at, 1, 1, char(chance()));
                    break;
                case 1:
                    text.erase(at, chance() % 40);
                    break;
                case 2:
                    text.insert(at, SPLINTERS[chance() % std::size(SPLINTERS)]);
                    break;
                case 3:
                    text.insert(at, good, chance() % good.size(), chance() % 200);
                    break;
                default:
                    // Puts a splinter in place of everything up to the next comma or closing
                    // brace. Without one, the count is so large that replace stops at the end of
                    // the text.
                    text.replace(at, text.find_first_of(",}", at) - at, SPLINTERS[chance() % std::size(SPLINTERS)]);
            }
        }
        // Without a spare byte behind it, so that the sanitizer sees any read past the end.
        const std::vector<char> exact(text.begin(), text.end());
        try {
            // What was read is written again at once, so a value that slipped through the reader
            // must not upset the writer either. An exception other than json::Error fails the
            // test.
            DataSaver::TakeSnapshot(*DataSaver::FromDocument<GameData>({exact.data(), exact.size()}));
        } catch (const json::Error&) { refused++; }
    }
    // Both bounds guard the test itself: most of the damage must be noticed, and at least one
    // damaged document must get through to be written again.
    EXPECT_GT(refused, DOCUMENTS_A_PART / 2);
    EXPECT_LT(refused, DOCUMENTS_A_PART);
}

// Range leaves out its end, so the parts are 0 to 3, of 2500 documents each.
INSTANTIATE_TEST_SUITE_P(TenThousand, DamagedDocuments, testing::Range(0, 4));

}  // namespace
