/*
 * Joins lists into sentences, copies text to the clipboard, and shortens team names to initials,
 * with a consonant of the first word to fill up when there are fewer than three words.
 */
#include "util/StringUtils.h"

#include "engine/Device.h"
#include "util/Utf8.h"
#include "util/ZtUtils/Strings.h"

#include <fmt/ranges.h>

namespace Strings::StringUtils {

std::string CombineWithCommasAnd(const std::vector<std::string>& items) {
    // The join below needs a last item, so an empty list mustn't reach it.
    if (items.size() < 3) return ZtUtils::PrettyListString(items);
    return fmt::format("{}, and {}", fmt::join(items.begin(), items.end() - 1, ", "), items.back());
}

std::string GenerateTeamAbbreviation(std::string_view teamName) {
    constexpr size_t MOST_LETTERS = 3;
    const std::vector<std::string> words = ZtUtils::Split(teamName, ' ');
    std::u32string letters;
    for (size_t i = 0; i < std::min(words.size(), MOST_LETTERS); i++) letters += Utf8::Decode(words[i]).substr(0, 1);
    // An initial that is a consonant itself mustn't be found twice, so the search then goes for
    // the second. Iron Owls begins with a vowel and takes the first, R: IRO.
    if (words.size() < MOST_LETTERS && !words[0].empty() && !letters.empty())
        if (const char next = FindNthConsonant(words[0], IsConsonant(words[0][0]) ? 2 : 1)) letters.insert(1, 1, next);
    return ZtUtils::ToUpper(Utf8::Encode(letters));
}

bool IsConsonant(char c) { return ((c >= 'A' && c <= 'Z') || (c >= 'a' && c <= 'z')) && !ZtUtils::IsVowel(c); }

char FindNthConsonant(std::string_view word, int n) {
    for (const char c : word)
        if (IsConsonant(c) && --n == 0) return char(Utf8::Upper(c));
    return '\0';
}

void CopyToClipboard(const std::string& str) { engine::device->CopyToClipboard(str); }

}  // namespace Strings::StringUtils
