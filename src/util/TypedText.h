// The one door through which text that a player typed comes into the game.
#pragma once
#include <string>
#include <string_view>

inline constexpr int MOST_LETTERS_IN_NAME = 24;

// Trims it, cuts it to its length, and makes each run of white space one blank. Drops broken bytes, what is invisible
// or turns the direction of writing, and all that could begin a tag or a text token.
std::string CleanTypedText(std::string_view typed, int mostLetters = MOST_LETTERS_IN_NAME);
