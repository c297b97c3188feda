/*
 * Pins down the text that the JSON code writes, what it reads back and what it turns away, using
 * small records made for the purpose. Each record names its members in FIELDS or DERIVED_FIELDS,
 * and they are written in that order. Pointers to a base class also need a table of kinds, such as
 * Animals, for writing and for reading. Some flaws end the reading with json::Error, while others
 * cost only the value concerned and are kept by json::Reader as its FirstFlaw.
 */
#include "save/Json.h"

#include "support/GameTest.h"
#include "util/OrderedMap.h"

#include <set>

namespace {

// The gap between 0 and 5 matters: a number such as 3 fits the type but names no mood.
enum class Mood { CALM, CROSS = 5 };

struct Animal {
    virtual ~Animal() = default;
    std::string name;
    FIELDS(name)
};
struct Dog : Animal {
    int tricks = 0;
    DERIVED_FIELDS(Animal, tricks)
};
struct Cat : Animal {
    DERIVED_FIELDS(Animal)
};
// Stays out of Animals on purpose, as the kind that can be neither written nor read.
struct Wolf : Animal {};
using Animals = json::Kinds<Animal, Dog, Cat>;

struct Farm {
    std::vector<std::shared_ptr<Animal>> animals;
    std::shared_ptr<Dog> guard;
    FIELDS(animals, guard)
};

// The defaults 7 and {9} show what reading does to a field: one that is missing or null keeps its
// default, and one that is given replaces it, so the 9 is gone once [1,2] is read.
struct Sample {
    bool operator==(const Sample&) const = default;

    int count = 7;
    int64_t big = 0;
    double real = 0;
    float small = 0;
    bool flag = false;
    Mood mood = Mood::CALM;
    std::string text;
    std::optional<std::string> maybe;
    Guid id;
    std::set<int> set = {9};
    OrderedMap<Mood, std::vector<int>> map;
    FIELDS(count, big, real, small, flag, mood, text, maybe, id, set, map)
};

struct Chain {
    std::vector<Chain> links;
    FIELDS(links)
};

// Picked for what is easily lost: a number beyond 32 bits, a float that must come out as 0.1, an
// optional that is present but empty, and a map whose order, 5 before 0, isn't sorted.
const Sample FULL = {-3,
                     1LL << 60,
                     1e24,
                     0.1f,
                     true,
                     Mood::CROSS,
                     "a/\"“é”\\\n\x01",
                     "",
                     {1, 2},
                     {2, 1},
                     {{Mood::CROSS, {1}}, {Mood::CALM, {}}}};

TEST(Json, WritesBothDialectsAndReadsThemBack) {
    const std::string start = R"({"count":-3,"big":1152921504606846976,"real":1e+24,"small":0.1,"flag":true,"mood":5,)";
    const std::string middle = R"("maybe":"","id":{"value":"00000000-0000-0001-0000-000000000002"},"set":[1,2],)";
    const std::string file = json::Write(FULL, json::Dialect::SAVE_FILE), strict = json::Write(FULL);
    EXPECT_EQ(file, start + R"("text":"a\/\"\“é\”\\\n)" + "\x01\"," + middle + R"("map":{5:[1],0:[]}})");
    EXPECT_EQ(strict, start + R"("text":"a/\"“é”\\\n\u0001",)" + middle + R"("map":{"5":[1],"0":[]}})");
    EXPECT_EQ(json::Read<Sample>(file), FULL);
    EXPECT_EQ(json::Read<Sample>(strict), FULL);
}

TEST(Json, ANumberThatWentWrongDoesNotCostTheSave) {
    // The sum needs 17 digits to come back exactly, and 5e-324 is the smallest double above zero.
    // NaN is unequal to itself, hence the matcher below.
    const std::vector<double> odd = {HUGE_VAL, -HUGE_VAL, 5e-324, 0.1 + 0.2, std::nan("")};
    EXPECT_THAT(json::Read<std::vector<double>>(json::Write(odd, json::Dialect::SAVE_FILE)),
                testing::Pointwise(testing::NanSensitiveDoubleEq(), odd));
    EXPECT_EQ(json::Write(std::vector{HUGE_VAL}), "[null]");
}

TEST(Json, ReadsWhatOtherVersionsWrote) {
    // An unknown field is skipped whole, even with a brace inside a string. Half a surrogate pair
    // becomes U+FFFD, and a number, an enum and an id are each taken in another form than the one
    // written today.
    const auto sample = json::Read<Sample>(R"( {
        "gone" : {"deep": [1, {2: "}"}, null]},  "text" : "\ud83d\ude00\u00e9\ud83d",
        "set" : null,  "big" : 12.0,  "mood" : "5",  "id" : "00000000-0000-0001-0000-000000000002" } )");
    EXPECT_EQ(sample, (Sample{.big = 12, .mood = Mood::CROSS, .text = "😀é\uFFFD", .id = {1, 2}}));
}

TEST(Json, RefusesWhatIsNoSuchRecord) {
    // The text is broken, or a value is of the wrong type or out of range: 3000000000 is more than
    // an int holds.
    for (const char* text : {"", "[]", "{", R"({"count":1)", R"({"count":1,})", R"({"count":1}x)", R"({"count":"x"})",
                             R"({"count":3000000000})", R"({"count":NaN})", R"({"flag":2})", R"({"text":"open)",
                             R"({"text":"\u12"})", R"({"text":{}})", R"({"id":{"value":"1"}})", R"({"set":{}})"})
        EXPECT_THROW(json::Read<Sample>(text), json::Error) << text;
}

TEST(Json, KeepsKindsAndWhatIsShared) {
    const auto dog = std::make_shared<Dog>();
    // This second owner is outside the farm. The cat still gets no __id, since only a record that
    // occurs twice in the document needs one.
    const auto heldElsewhere = std::make_shared<Cat>();
    dog->tricks = 2;
    const std::string text = json::Write<Animals>(Farm{{std::make_shared<Animal>(), heldElsewhere, dog, nullptr}, dog});
    EXPECT_EQ(text, R"({"animals":[{"name":""},{"__type":"Cat","name":""},)"
                    R"({"__id":1,"__type":"Dog","name":"","tricks":2},null],"guard":{"__ref":1}})");
    const auto farm = json::Read<Farm, Animals>(text);
    EXPECT_TRUE(dynamic_cast<Cat*>(farm.animals[1].get()));
    EXPECT_EQ(farm.animals[2], farm.guard);
    EXPECT_EQ(farm.guard->tricks, 2);
}

TEST(Json, FindsASharedRecordUnderANameThatIsGone) {
    // The dog's only full text lies under a field that Farm lacks, so what is skipped must stay
    // within reach of a __ref.
    const auto farm = json::Read<Farm, Animals>(
        R"({"kennel":[{"__id":4,"__type":"Dog","tricks":3}],"guard":{"__ref":4},"animals":[{"__ref":4}]})");
    EXPECT_EQ(farm.guard->tricks, 3);
    EXPECT_EQ(farm.animals[0], farm.guard);
}

TEST(Json, TakesOnlyTheKindsOfItsTable) {
    // Each text has one record of the wrong kind, given in full or by __ref, and one good animal.
    // Only the wrong one is dropped, which leaves one animal and no guard.
    for (const char* text : {R"({"animals":[{"__type":"Wolf","cubs":[{"__id":2}]},{"__type":"Dog"}]})",
                             R"({"guard":{"__type":"Cat"},"animals":[{}]})",
                             R"({"animals":[{"__id":1,"__type":"Cat"}],"guard":{"__ref":1}})",
                             R"({"x":{"__id":1,"__type":"Wolf"},"guard":{"__ref":1},"animals":[{"__ref":1},{}]})"}) {
        json::Reader reader(text);
        Farm farm;
        json::ReadValue<Animals>(reader, farm);
        EXPECT_EQ(farm.animals.size(), 1) << text;
        EXPECT_FALSE(farm.guard) << text;
        EXPECT_THAT(reader.FirstFlaw(), testing::HasSubstr("another kind")) << text;
    }
    for (const char* text :
         {R"({"animals":[{"__id":1},{"__id":1}]})", R"({"x":{"__id":1,"__ref":1},"guard":{"__ref":1}})"})
        EXPECT_THROW((json::Read<Farm, Animals>(text)), json::Error) << text;
    EXPECT_THROW(json::Write<Animals>(Farm{{std::make_shared<Wolf>()}}), std::logic_error);
}

enum class Fare { NONE = -1, BUS, COACH = 200, JET = 1000, ROCKET = 123456 };
// Its enumerators are nowhere to be seen, so no number can be called wrong, and the 9 below has to
// pass.
enum class OnlyDeclared;

struct Trip {
    Mood mood = Mood::CROSS, unset = Mood(-1);
    std::vector<Fare> fares;
    OrderedMap<Mood, std::shared_ptr<Sample>> stops;
    std::optional<Mood> later;
    OnlyDeclared other{};
    std::shared_ptr<Sample> needed = std::make_shared<Sample>(), spare;
    int maxSeats = 4, maxDelay = 0, max = 0, age = 0;
    FIELDS(mood, unset, fares, stops, later, other, needed, spare, maxSeats, maxDelay, max, age)
};

TEST(Json, LeavesOutWhatCantBeTrueAndNothingElse) {
    // Gives what is left of the text, written anew, with the first flaw. A dropped value must
    // leave the same text as an untouched Trip.
    const auto read = [](std::string_view text) {
        Trip trip;
        json::Reader reader(text);
        json::ReadValue<json::Kinds<>>(reader, trip);
        return std::pair(json::Write(trip), reader.FirstFlaw());
    };
    for (const char* text : {R"({"mood":3})", R"({"mood":-1})", R"({"mood":1000})", R"({"fares":[1,-500]})",
                             R"({"later":9})", R"({"stops":{9:{}}})", R"({"stops":{0:null}})", R"({"needed":null})",
                             R"({"maxSeats":-2})", R"({"age":-2147483648})", R"({"spare":{"__ref":1}})",
                             R"({"needed":{"__ref":1}})", R"({"stops":{0:{"__ref":1}}})"})
        EXPECT_THAT(read(text), testing::Pair(json::Write(Trip()), testing::Ne(""))) << text;

    // `unset` is written as -1, which names no mood but is its default, and passes. So do -1 for
    // maxDelay and -5 for max, although -2 for maxSeats is dropped above.
    const std::string sound = json::Write(Trip{.fares = {Fare::NONE, Fare::COACH, Fare::JET, Fare::ROCKET},
                                               .other = OnlyDeclared(9),
                                               .maxDelay = -1,
                                               .max = -5});
    EXPECT_THAT(read(sound), testing::Pair(sound, ""));
}

struct Team {
    std::vector<std::shared_ptr<Team>> rivals;
    FIELDS(rivals)
};

TEST(Json, RefusesACircleOfPointersAndNamesItsRecord) {
    const auto home = std::make_shared<Team>(), away = std::make_shared<Team>();
    // The same team twice is sharing, not a circle, and may be written.
    home->rivals = {away, away};
    EXPECT_NO_THROW(json::Write(home));
    away->rivals = {home};
    EXPECT_THAT([&] { json::Write(*home); }, testing::ThrowsMessage<std::logic_error>(testing::HasSubstr("Team")));
    // Breaks the circle, since two shared pointers that hold each other would never be freed.
    away->rivals.clear();
    EXPECT_THROW(json::Read<std::shared_ptr<Team>>(R"({"__id":1,"rivals":[{"rivals":[{"__ref":1}]}]})"), json::Error);
}

TEST(Json, NeitherWritesNorReadsBeyondItsLimits) {
    Chain chain;
    // Each link takes two levels, an object and a list. Were MOST_DEPTH 100, 49 rounds around the
    // first link would give exactly 100, and one more link is too deep.
    for (int depth = 0; depth < json::MOST_DEPTH / 2 - 1; depth++) chain = Chain{{chain}};
    EXPECT_NO_THROW(json::Read<Chain>(json::Write(chain)));
    EXPECT_THROW(json::Write(Chain{{chain}}), json::Error);
    EXPECT_THROW(json::Read<Chain>(R"({"unknown":)" + std::string(1'000'000, '[')), json::Error);

    using Heavy = std::vector<std::optional<std::array<char, 1 << 16>>>;
    json::Reader reader("[null,null]");
    // Leaves 131,072 bytes. Two empty optionals are only a few characters of text, but take 65,537
    // bytes each, 131,074 in all.
    reader.Charge(json::MOST_MEMORY - (1 << 17));
    Heavy heavy;
    EXPECT_THROW(json::ReadValue<json::Kinds<>>(reader, heavy), json::Error);
}

}  // namespace
