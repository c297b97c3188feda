// The name of a value of an `enum class` as the code spells it, so that nobody keeps a list of texts beside it.
#pragma once
#include <array>
#include <string_view>
#include <utility>

namespace enum_names {

inline constexpr int LIMIT = 64;

// The compiler ends the signature with "[Value = Season::SPRING]", or "[Value = (Season)9]" for a value without a name.
template <auto Value> consteval std::string_view Spelling() {
    std::string_view text = __PRETTY_FUNCTION__;
    text.remove_suffix(1);
    const size_t before = text.find_last_of(":)");
    return text[before] == ':' ? text.substr(before + 1) : std::string_view();
}

template <class Enum, int... Numbers> consteval auto Spellings(std::integer_sequence<int, Numbers...>) {
    static_assert(Spelling<Enum(LIMIT)>().empty(), "This enumeration has outgrown LIMIT");
    return std::array{Spelling<Enum(Numbers)>()...};
}

}  // namespace enum_names

// Empty for a number without a name, and for a negative one.
template <class Enum> std::string_view EnumName(Enum value) {
    static constexpr auto NAMES = enum_names::Spellings<Enum>(std::make_integer_sequence<int, enum_names::LIMIT>());
    return size_t(value) < NAMES.size() ? NAMES[size_t(value)] : std::string_view();
}
