// How much a document may ask of the game. The writer keeps to these too, so that all it writes can be read.
#pragma once
#include <cstddef>
#include <stdexcept>

namespace json {

inline constexpr size_t MOST_BYTES = 64 << 20;
inline constexpr int MOST_DEPTH = 100;
// For the records made of one document: three letters of it can stand for a whole person.
inline constexpr size_t MOST_MEMORY = 256 << 20;

// A text that is damaged, too large, or not what was expected.
struct Error : std::runtime_error {
    using runtime_error::runtime_error;
};

}  // namespace json
