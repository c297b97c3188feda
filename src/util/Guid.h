// The identity of a life, a person or a thing. It owes nothing to the seed: two runs never make the same one.
#pragma once
#include <compare>
#include <cstdint>
#include <functional>
#include <optional>
#include <string>
#include <string_view>

struct Guid {
    static Guid NewGuid();
    // From the form that ToString writes: 8-4-4-4-12 hexadecimal digits.
    static std::optional<Guid> Parse(std::string_view text);

    std::string ToString() const;
    bool IsEmpty() const { return *this == Guid(); }
    auto operator<=>(const Guid&) const = default;

    uint64_t high = 0, low = 0;
};

template <> struct std::hash<Guid> {
    size_t operator()(const Guid& id) const { return id.high ^ id.low; }
};
