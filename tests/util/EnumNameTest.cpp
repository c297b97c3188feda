/*
 * Checks that EnumName spells 0, 1 and 5 as declared, and gives an empty name for the gap at 2,
 * for 1000 and for NONE.
 */
#include "util/EnumName.h"

#include <gtest/gtest.h>

namespace {

enum class Season { SPRING, SUMMER2, WINTER = 5, NONE = -1 };

TEST(EnumNames, AreSpelledAsInTheCodeOrEmpty) {
    const std::pair<int, std::string_view> cases[] = {{0, "SPRING"}, {1, "SUMMER2"}, {5, "WINTER"},
                                                      {2, ""},       {-1, ""},       {1000, ""}};
    for (const auto& [number, name] : cases) EXPECT_EQ(EnumName(Season(number)), name) << number;
}

}  // namespace
