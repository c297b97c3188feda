// Turns the tags of the game's texts into those that the looks can draw.
#pragma once
#include <string>
#include <string_view>

struct Color;

namespace engine {

// Tags may close in any order, never, or without having been opened. What is no tag of ours stays as it is written.
// The labels of figures are in the quiet colour.
std::string ToStyledText(std::string_view tagged, const Color& quiet);

}  // namespace engine
