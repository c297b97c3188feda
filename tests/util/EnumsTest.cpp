/*
 * Checks the listing, naming and table lookup of enums whose values have gaps or a negative NONE.
 */
#include "util/ZtUtils/Tables.h"

#include <gmock/gmock.h>

using namespace ZtUtils;

namespace {

enum class Season { NONE = -1, SPRING, SUMMER2, WINTER = 40 };

TEST(Enums, KnowTheirValues) {
    // NONE comes last although its -1 is the lowest value.
    EXPECT_THAT(GetEnumValues<Season>(),
                testing::ElementsAre(Season::SPRING, Season::SUMMER2, Season::WINTER, Season::NONE));
}

TEST(Enums, AreSpelledAsInTheCodeOrEmpty) {
    const std::pair<int, std::string_view> cases[] = {{0, "SPRING"}, {1, "SUMMER2"}, {40, "WINTER"}, {-1, "NONE"},
                                                      {2, ""},       {-3, ""},       {1000, ""}};
    for (const auto& [number, name] : cases) EXPECT_EQ(EnumName(Season(number)), name) << number;
}

enum class Wind { NONE = -1, NORTH, SOUTH };

TEST(Enums, ReadOnlyTheRowsOfTheirTable) {
    const char* const names[] = {"North", "South"};
    EXPECT_STREQ(RowOf(names, Wind::SOUTH), "South");
    // As an index, -1 would read before the array, so RowOf has to throw.
    EXPECT_THROW(RowOf(names, Wind::NONE), std::out_of_range);
}

}  // namespace
