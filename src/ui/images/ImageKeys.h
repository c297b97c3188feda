// A picture's key for each value of an enumeration, so that screens which share a picture can't misspell it.
#pragma once
#include <array>
#include <string>
#include <utility>

template <class Icon, size_t COUNT> struct ImageKeys {
    std::array<const char*, COUNT> keys{};

    std::string operator[](Icon icon) const { return keys.at(size_t(icon)); }
};

// A row that is left out or out of order doesn't compile.
template <class Icon, size_t COUNT> consteval auto ImageKeysOf(const std::pair<Icon, const char*> (&rows)[COUNT]) {
    ImageKeys<Icon, COUNT> table;
    for (size_t row = 0; row < COUNT; row++) {
        if (size_t(rows[row].first) != row) throw "The rows must stand in the order of the enumeration";
        table.keys[row] = rows[row].second;
    }
    return table;
}
