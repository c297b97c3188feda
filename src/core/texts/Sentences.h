// What sentences lack once names and figures are joined to them.
#pragma once
#include <string>
#include <string_view>

// "the Bahamas has won" gets the capital that it needs at the start of a line, and a sentence that opens a paragraph
// its full stop: below it may stand a list, of songs that players named. Where a line had nothing to say, no gap stays.
std::string FinishSentences(std::string_view text);

// The same for a paragraph of the diary, which opens with a whole sentence and goes on with a list.
std::string FinishParagraph(std::string_view text);
