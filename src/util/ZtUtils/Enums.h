// The values of an `enum class`, found while compiling, so that nobody lists them a second time.
#pragma once
#include "util/ZtUtils/Picks.h"

#include <string_view>
#include <utility>
#include <vector>

namespace ZtUtils {

namespace enums {

// Values from -1 (a NONE) up to below this one are found.
inline constexpr int VALUE_LIMIT = 128;

// The compiler writes a value without a name as a cast: "[Value = (Season)9]".
template <auto Value> consteval bool HasName() {
    constexpr std::string_view SIGNATURE = __PRETTY_FUNCTION__;
    return SIGNATURE[SIGNATURE.find_last_not_of("-0123456789]")] != ')';
}

template <class Enum, int... Numbers> std::vector<Enum> Named(std::integer_sequence<int, Numbers...>) {
    static_assert(!HasName<Enum(VALUE_LIMIT)>(), "This enumeration has outgrown VALUE_LIMIT");
    constexpr bool HAS_NAME[] = {HasName<Enum(Numbers)>()...};
    std::vector<Enum> values;
    for (int number = 0; number < VALUE_LIMIT; number++)
        if (HAS_NAME[number]) values.push_back(Enum(number));
    if (HasName<Enum(-1)>()) values.push_back(Enum(-1));
    return values;
}

}  // namespace enums

// In the order of their numbers, except that -1 comes last.
template <class Enum> std::vector<Enum> GetEnumValues() {
    return enums::Named<Enum>(std::make_integer_sequence<int, enums::VALUE_LIMIT>());
}

// Any of them, a NONE too.
template <class Enum> Enum RandomEnumValue() { return GetRandomFromList(GetEnumValues<Enum>()); }

}  // namespace ZtUtils
