// Which numbers an `enum class` has names for. The compiler is asked, so that no enumeration needs a list beside it.
#pragma once
#include <array>
#include <cstdint>
#include <type_traits>
#include <utility>

namespace json {
namespace enum_values {

// Every number from FIRST to LAST is asked for, and beyond them those at which large ones tend to begin.
inline constexpr int FIRST = -2, LAST = 256, LARGE_FROM = 100;
inline constexpr int COUNT = LAST - FIRST + 1;

struct Known {
    std::array<bool, COUNT> isNamed = {};
    bool hasAny = false, hasLarge = false;
};

// The signature ends in "<(Season)-1, Season::SPRING, ...>]": a value without a name is written as a cast.
template <auto... Values> consteval Known Spell() {
    const char* letter = __PRETTY_FUNCTION__;
    while (*letter != '<') letter++;
    Known known;
    bool isNamed = false;
    for (int index = 0; *letter; letter++) {
        if (*letter == ':' || *letter == ')') isNamed = *letter == ':';
        if (*letter != ',' && *letter != ']') continue;
        if (index < COUNT) known.isNamed[index] = isNamed;
        known.hasAny |= isNamed;
        known.hasLarge |= isNamed && index + FIRST >= LARGE_FROM;
        index++;
    }
    return known;
}

template <class Enum, int... Steps> consteval Known Ask(std::integer_sequence<int, Steps...>) {
    return Spell<Enum(FIRST + Steps)..., Enum(300), Enum(365), Enum(400), Enum(500), Enum(512), Enum(999), Enum(1000),
                 Enum(1001), Enum(1024), Enum(2000), Enum(5000), Enum(9999), Enum(10'000), Enum(100'000),
                 Enum(1'000'000)>();
}

}  // namespace enum_values

// False only for what is surely no value of it. One that is only declared has any, and one that keeps large numbers
// has any large one.
template <class Enum> bool MayBeValueOf(Enum value) {
    using namespace enum_values;
    if constexpr (std::is_convertible_v<Enum, int>) {
        return true;  // The compiler can't be asked about the numbers outside a plain enum.
    } else {
        static constexpr Known KNOWN = Ask<Enum>(std::make_integer_sequence<int, COUNT>());
        const auto number = int64_t(value);
        if (!KNOWN.hasAny) return true;
        return number >= FIRST && number <= LAST ? KNOWN.isNamed[number - FIRST] : number > LAST && KNOWN.hasLarge;
    }
}

}  // namespace json
