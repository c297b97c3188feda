// Completes the placeholders of a text just before it is shown:
//   %key%     a random phrase of that key (data/phrases.yaml), the same wherever the key stands in the text
//   ^name^    something of this life, or a neutral word where the life has no such thing
//   **key**   a value that takes a query of its own
//   a/an      the article for the word that follows
// Unknown %keys% and ^names^ stay, for the area that has tokens of its own. Tokens that read the life are for the main
// thread; a worker gets their neutral words.
#pragma once
#include <string>
#include <string_view>

namespace ZtUtils {

// All four kinds. A text that holds a caret comes back with a space at its end.
std::string ReplaceStrings(std::string_view fullString);

// One phrase token, written with its percent signs.
std::string ActuallyReplace(std::string_view to_replace, std::string_view fullString);
std::string ReplaceStringGameData(std::string_view stringToReplace);
// The first "a/an" decides for the whole text.
std::string ReplaceAnA(std::string_view fullString);

}  // namespace ZtUtils
