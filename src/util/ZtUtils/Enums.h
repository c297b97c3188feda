// The values of an `enum class` and their names. The compiler is asked, so that nobody lists them a second time.
#pragma once
#include "util/ZtUtils/Picks.h"

#include <array>
#include <cstdint>
#include <string_view>
#include <type_traits>
#include <utility>
#include <vector>

namespace ZtUtils {

namespace enums {

// Every number from FIRST to LAST is asked for, and beyond them those at which large ones tend to begin.
inline constexpr int FIRST = -2, LAST = 255, LARGE_FROM = 100;
inline constexpr int COUNT = LAST - FIRST + 1;

// The signature ends in "<(Season)-1, Season::SPRING, ...>]": a value without a name is written as a cast.
template <auto... Values> consteval auto Spell() {
    std::array<std::string_view, sizeof...(Values)> names;
    const char *letter = __PRETTY_FUNCTION__, *word = nullptr;
    while (*letter != '<') letter++;
    for (size_t index = 0; index < names.size(); letter++) {
        if (*letter == ':') word = letter + 1;
        if (*letter == ')') word = nullptr;
        if (*letter != ',' && *letter != '>') continue;
        if (word) names[index] = {word, letter};
        index++;
    }
    return names;
}

template <class Enum, int... Steps> consteval auto SpellAll(std::integer_sequence<int, Steps...>) {
    return Spell<Enum(FIRST + Steps)..., Enum(256), Enum(300), Enum(365), Enum(400), Enum(500), Enum(512), Enum(999),
                 Enum(1000), Enum(1001), Enum(1024), Enum(2000), Enum(5000), Enum(9999), Enum(10'000), Enum(100'000),
                 Enum(1'000'000)>();
}

template <class Enum> consteval auto FindNames() { return SpellAll<Enum>(std::make_integer_sequence<int, COUNT>()); }

// The same without the texts, for those who only ask whether there is a name.
struct Known {
    std::array<bool, COUNT> isNamed = {};
    bool hasAny = false, hasLarge = false;

    constexpr bool HasAll() const { return hasAny && !isNamed.back(); }
};

template <class Enum> consteval Known FindKnown() {
    constexpr auto NAMES = FindNames<Enum>();
    Known known;
    for (int index = 0; index < int(NAMES.size()); index++) {
        if (NAMES[index].empty()) continue;
        if (index < COUNT) known.isNamed[index] = true;
        known.hasAny = true;
        known.hasLarge |= index + FIRST >= LARGE_FROM;
    }
    return known;
}

}  // namespace enums

// As the code spells it. Empty for a number without a name.
template <class Enum> std::string_view EnumName(Enum value) {
    using namespace enums;
    static_assert(FindKnown<Enum>().HasAll(), "Include this enumeration's header. Or has it outgrown LAST?");
    static constexpr auto NAMES = FindNames<Enum>();
    const auto number = int64_t(value);
    return number >= FIRST && number <= LAST ? NAMES[number - FIRST] : std::string_view();
}

// In the order of their numbers, except that -1 (a NONE) comes last.
template <class Enum> std::vector<Enum> GetEnumValues() {
    using namespace enums;
    static constexpr Known KNOWN = FindKnown<Enum>();
    static_assert(KNOWN.HasAll(), "Include this enumeration's header. Or has it outgrown LAST?");
    std::vector<Enum> values;
    for (int number = 0; number < LAST; number++)
        if (KNOWN.isNamed[number - FIRST]) values.push_back(Enum(number));
    if (KNOWN.isNamed[-1 - FIRST]) values.push_back(Enum(-1));
    return values;
}

// Any of them, a NONE too.
template <class Enum> Enum RandomEnumValue() { return GetRandomFromList(GetEnumValues<Enum>()); }

// False only for what is surely no value of it. One that is only declared has any, and one that keeps large numbers
// has any large one.
template <class Enum> bool MayBeValueOf(Enum value) {
    using namespace enums;
    if constexpr (std::is_convertible_v<Enum, int>) {
        return true;  // The compiler can't be asked about the numbers outside a plain enum.
    } else {
        static constexpr Known KNOWN = FindKnown<Enum>();
        const auto number = int64_t(value);
        if (!KNOWN.hasAny) return true;
        return number >= FIRST && number <= LAST ? KNOWN.isNamed[number - FIRST] : number > LAST && KNOWN.hasLarge;
    }
}

}  // namespace ZtUtils
