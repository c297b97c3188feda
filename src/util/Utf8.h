// Texts are UTF-8. What has to look at single letters takes them apart here.
#pragma once
#include <string>
#include <string_view>

namespace Utf8 {

// Leaves out all that is no proper letter: stray bytes, cut or overlong sequences, surrogates.
std::u32string Decode(std::string_view text);
std::string Encode(std::u32string_view letters);
// All of its bytes.
std::string FirstLetter(std::string_view text);

// These three know the Latin, Greek and Cyrillic letters, and are the same on every device.
char32_t Upper(char32_t letter);
char32_t Lower(char32_t letter);
bool IsLetter(char32_t letter);

}  // namespace Utf8
