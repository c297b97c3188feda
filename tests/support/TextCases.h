// For tables of texts: each row is what the code gave and what it should have given.
#pragma once
#include <gtest/gtest.h>

#include <string>
#include <vector>

struct TextCase {
    TextCase(std::string got, std::string wanted, int line = __builtin_LINE())
        : got(std::move(got)), wanted(std::move(wanted)), line(line) {}

    std::string got, wanted;
    int line;
};

inline void ExpectTexts(const std::vector<TextCase>& cases) {
    for (const TextCase& row : cases) EXPECT_EQ(row.got, row.wanted) << "in the row at line " << row.line;
}
