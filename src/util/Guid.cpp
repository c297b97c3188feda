/*
 * Makes, reads and writes random version 4 identifiers, held as two 64-bit halves. The generators
 * are separate from the one that Chance::Seed sets.
 */
#include "util/Guid.h"

#include "util/Chance.h"

#include <fmt/format.h>

#include <charconv>
#include <random>

Guid Guid::NewGuid() {
    thread_local std::mt19937_64 first(Chance::FreshSeed()), second(Chance::FreshSeed());
    constexpr uint64_t VERSION_BITS = 0xF000, VERSION_4 = 0x4000, VARIANT = 1ULL << 63;
    // The third group begins with 4. Shifting by two clears the top bits for the variant, so the
    // fourth begins with 8, 9, a or b.
    return {(first() & ~VERSION_BITS) | VERSION_4, second() >> 2 | VARIANT};
}

std::optional<Guid> Guid::Parse(std::string_view text) {
    if (text.size() != 36) return {};
    std::string digits;
    for (size_t i = 0; i < text.size(); i++) {
        const bool isDash = i == 8 || i == 13 || i == 18 || i == 23;
        if (!isDash) digits += text[i];
        else if (text[i] != '-') return {};
    }
    const auto read = [](const char* from, uint64_t& half) {
        // Parsing stops at the first character that isn't a hex digit, so the end must be reached.
        return std::from_chars(from, from + 16, half, 16).ptr == from + 16;
    };
    Guid id;
    if (!read(digits.data(), id.high) || !read(digits.data() + 16, id.low)) return {};
    return id;
}

std::string Guid::ToString() const {
    return fmt::format("{:08x}-{:04x}-{:04x}-{:04x}-{:012x}", high >> 32, high >> 16 & 0xFFFF, high & 0xFFFF, low >> 48,
                       low & 0xFFFF'FFFF'FFFF);
}
