/*
 * Tests small building blocks for data: records that list their own fields, rounding to whole
 * numbers, splitting of ranges, ids as text, and tables over a shared map. The field tests visit
 * records through EachField, which hands a callback the name and value of a member. The rest
 * compare results at the edges, such as infinities, reversed ranges and malformed ids.
 */
#include "util/Fields.h"
#include "util/Guid.h"
#include "util/Ranges.h"
#include "util/Rounding.h"
#include "util/StaticData.h"

#include <gmock/gmock.h>

namespace {

using testing::ElementsAre;

struct Animal {
    std::string name = "Rex";
    int age = 3;
    FIELDS(name, age)
};

struct Dog : Animal {
    bool isGood = true;
    DERIVED_FIELDS(Animal, isGood)
};

#define TEN(p) p##0, p##1, p##2, p##3, p##4, p##5, p##6, p##7, p##8, p##9
// HUNDRED(a) yields the names a00 to a99. The same list declares the members and goes to FIELDS,
// so Huge has 301 members without writing them out.
#define HUNDRED(p) \
    TEN(p##0), TEN(p##1), TEN(p##2), TEN(p##3), TEN(p##4), TEN(p##5), TEN(p##6), TEN(p##7), TEN(p##8), TEN(p##9)
struct Huge {
    int HUNDRED(a), HUNDRED(b), HUNDRED(c), last;
    FIELDS(HUNDRED(a), HUNDRED(b), HUNDRED(c), last)
};

TEST(Fields, NameTheBaseFirstAlsoOfAConstRecord) {
    const Dog dog;
    std::vector<std::string> seen;
    dog.EachField([&](const char* name, const auto& value) { seen.push_back(fmt::format("{}={}", name, value)); });
    EXPECT_THAT(seen, ElementsAre("name=Rex", "age=3", "isGood=true"));
}

TEST(Fields, KeepNamesAndValuesTogetherBeyond300Members) {
    Huge huge{};
    huge.EachField([](std::string_view name, int& value) { value = name == "b57" ? 1 : name == "last" ? 2 : 0; });
    // b56 is checked beside b57 because names shifted by one against the values would show there.
    EXPECT_THAT((std::vector{huge.b56, huge.b57, huge.c99, huge.last}), ElementsAre(0, 1, 0, 2));
}

TEST(Rounding, TakesHalvesToEvenAndNeverOverflows) {
    const std::pair<double, int> cases[] = {
        {0.5, 0}, {1.5, 2}, {2.5, 2}, {-2.5, -2}, {1e30, INT_MAX}, {-1e30, INT_MIN}, {INFINITY, INT_MAX}, {NAN, 0}};
    for (const auto& [real, whole] : cases) EXPECT_EQ(RoundToInt(real), whole) << real;
    // 9.3e18 lies just above the largest 64-bit number, about 9.22e18, so it is held at that
    // limit.
    EXPECT_EQ(ToLong(9.3e18), INT64_MAX);
    EXPECT_EQ(ToInt(-1.9), -1);
    EXPECT_EQ(Round(0.125, 2), 0.12);
    // Scaling by 100 would make this infinite, so the value has to come back unchanged.
    EXPECT_EQ(Round(1e308, 2), 1e308);
}

TEST(Ranges, SplitWithTheRestInTheLastPart) {
    const auto parts = [](IntRange range, int count) {
        std::string text;
        for (const auto& [key, part] : range.SplitRange(count))
            text += fmt::format("{}:{}..{} ", key, part.min, part.max);
        return text;
    };
    // 10 / 3 gives steps of 3, and the last part takes the leftover 1. A reversed range steps
    // downwards, and a count of -2 works like 2.
    EXPECT_EQ(parts({0, 10}, 3), "0:0..3 1:3..6 2:6..10 ");
    EXPECT_EQ(parts({10, 0}, 3), "0:10..7 1:7..4 2:4..0 ");
    EXPECT_EQ(parts({0, 10}, -2), "0:0..5 1:5..10 ");
    EXPECT_EQ(parts({0, 10}, 0), "");
    EXPECT_EQ((DoubleRange{0, 1}.SplitRange(4).at(1)), (DoubleRange{0.25, 0.5}));
}

TEST(Guids, ReadBackWhatTheyWriteAndNothingElse) {
    const Guid id = Guid::NewGuid();
    EXPECT_NE(id, Guid::NewGuid());
    EXPECT_EQ(Guid::Parse(id.ToString()), id);
    for (const char* wrong : {"", "0123456g-0000-0000-0000-000000000000", "01234567+0000-0000-0000-000000000000"})
        EXPECT_FALSE(Guid::Parse(wrong)) << wrong;
}

TEST(StaticDataHolder, SharesItsMap) {
    const auto map = std::make_shared<OrderedMap<int, std::string>>();
    // The table holds the same map and not a copy, so an entry added afterwards is found.
    const StaticData<int, std::string> table(map);
    EXPECT_THROW(table.Get(1), std::out_of_range);
    (*map)[1] = "one";
    EXPECT_EQ(table.Get(1), "one");
}

}  // namespace
