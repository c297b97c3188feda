/*
 * Texts come in by view or reference and go out as new strings, with no state kept between calls.
 * What changes single letters decodes the UTF-8 to code points, changes those and encodes them
 * again, while searching, cutting and joining stay on the bytes. The grammar functions build on
 * each other: a counted noun takes its ending from the plural test, and a phrase with an article
 * asks for the article before it makes the word bold. The lists at the end are joined by fmt, or
 * item by item where each can be bold.
 */
#include "util/ZtUtils/Strings.h"

#include "util/Utf8.h"
#include "util/ZtUtils/Collections.h"
#include "util/ZtUtils/RichText.h"

#include <fmt/ranges.h>

#include <stdexcept>

namespace ZtUtils {

namespace {

constexpr std::string_view WHITE_SPACE = " \t\r\n";

// The range is tested before the letter is narrowed to a char. Without that, U+0120 would be cut
// down to 0x20 and pass for a space. It also turns away the single bytes of longer letters, which
// IsVowel may hand in.
bool IsOneOf(char32_t letter, std::string_view set) { return letter < 128 && set.find(char(letter)) != set.npos; }

bool IsDigit(char32_t letter) { return letter >= '0' && letter <= '9'; }

// Where char is signed, the bytes of longer letters are negative and would pass the comparison
// without the cast.
bool IsAscii(char letter) { return static_cast<unsigned char>(letter) < 128; }

std::string WithEachLetter(std::string_view text, char32_t (*change)(char32_t)) {
    std::u32string letters = Utf8::Decode(text);
    for (char32_t& letter : letters) letter = change(letter);
    return Utf8::Encode(letters);
}

// A word runs on over digits and apostrophes: "21st", "Driver's".
bool ContinuesWord(char32_t letter) {
    return Utf8::IsLetter(letter) || IsDigit(letter) || letter == '\'' || letter == U'’';
}

}  // namespace

bool Contains(std::string_view text, std::string_view part) { return text.find(part) != text.npos; }

std::string ReplaceAll(std::string_view text, std::string_view from, std::string_view to) {
    std::string result;
    // The view moves past each match, so what was put in is never searched again: "aaa" with "aa"
    // turned into "b" gives "ba". An empty `from` would be found at 0 forever, so it leaves the
    // text as it is.
    for (size_t at; !from.empty() && (at = text.find(from)) != text.npos; text.remove_prefix(at + from.size()))
        result.append(text.substr(0, at)).append(to);
    result.append(text);
    return result;
}

std::string Trim(std::string_view text) {
    const size_t first = text.find_first_not_of(WHITE_SPACE);
    if (first == text.npos) return {};
    // The last letter kept counts too, hence the 1: in "  ab " the first is at 2 and the last at
    // 3, which makes a length of 2.
    return std::string(text.substr(first, text.find_last_not_of(WHITE_SPACE) + 1 - first));
}

std::vector<std::string> Split(std::string_view text, char separator) {
    std::vector<std::string> pieces;
    for (size_t at; (at = text.find(separator)) != text.npos; text.remove_prefix(at + 1))
        pieces.emplace_back(text.substr(0, at));
    // The rest is added even when it is empty, so there is at least one piece, and ShortenPathName
    // can take the last without a check.
    pieces.emplace_back(text);
    return pieces;
}

std::string RemoveSpecialCharacters(std::string_view str) {
    std::string kept;
    // The ASCII test comes first because a single byte of a longer letter could be mistaken for a
    // letter of its own. All bytes of an "é" are dropped.
    for (const char c : str)
        if (IsAscii(c) && (Utf8::IsLetter(c) || IsDigit(c) || IsOneOf(c, "._"))) kept += c;
    return kept;
}

std::string ShortenPathName(std::string_view iconPath) { return Split(iconPath, '/').back(); }

std::string AppendNewLineIfNotEmpty(std::string_view s) { return s.empty() ? "" : std::string(s) + "\n"; }

std::string RemoveLastCharFromString(std::string_view s) {
    // Decoded first, so that a last letter of several bytes goes as a whole and no half of it
    // stays behind.
    std::u32string letters = Utf8::Decode(s);
    if (!letters.empty()) letters.pop_back();
    return Utf8::Encode(letters);
}

std::string ToLower(std::string_view text) { return WithEachLetter(text, Utf8::Lower); }

std::string ToUpper(std::string_view text) { return WithEachLetter(text, Utf8::Upper); }

// Tags stay as they are.
std::string CapitalizeWords(std::string_view text) {
    std::u32string letters = Utf8::Decode(text);
    for (auto at = letters.begin(); at != letters.end();) {
        // This stops on the ">" itself, which is no letter, so the next test steps over it. A "<"
        // that is never closed is passed like any other mark.
        if (*at == '<')
            if (const auto tagEnd = std::find(at, letters.end(), '>'); tagEnd != letters.end()) at = tagEnd;
        if (!Utf8::IsLetter(*at) && !IsDigit(*at)) {
            ++at;
            continue;
        }
        const auto wordEnd = std::find_if_not(at, letters.end(), ContinuesWord);
        // Only a small letter differs from its capital, so a word without any is left alone. "II"
        // stays, while "yORK" has its "y" and becomes "York".
        if (std::any_of(at, wordEnd, [](char32_t letter) { return letter != Utf8::Upper(letter); })) {
            std::transform(at, wordEnd, at, Utf8::Lower);
            *at = Utf8::Upper(*at);
        }
        at = wordEnd;
    }
    return Utf8::Encode(letters);
}

std::string ToTitleCase(std::string_view s) { return CapitalizeWords(ToLower(s)); }

std::vector<std::string> ToTitleCase(const std::vector<std::string>& list) {
    std::vector<std::string> titles;
    // Unlike the version for a single text, this doesn't go through ToLower, so words in capitals
    // stay so in a list.
    for (const std::string& entry : list) titles.push_back(CapitalizeWords(entry));
    return titles;
}

std::string ToSentenceCase(std::string_view input) {
    std::u32string letters = Utf8::Decode(input);
    // Both start as true, to give the text a capital at its start. Spaces leave `followsMark` as
    // it was, so "hi.  BOB" becomes "Hi.  Bob", but "ok.go" has no space after the mark and stays
    // small.
    bool followsMark = true, followsSpace = true;
    for (char32_t& letter : letters) {
        const bool isSpace = IsOneOf(letter, WHITE_SPACE);
        letter = followsMark && followsSpace ? Utf8::Upper(letter) : Utf8::Lower(letter);
        if (!isSpace) followsMark = IsOneOf(letter, "?!.:,;");
        followsSpace = isSpace;
    }
    return Utf8::Encode(letters);
}

bool IsVowel(char c) { return IsOneOf(c, "aeiouAEIOU"); }

std::string GetAOrAn(std::string_view value) {
    while (value.starts_with('<') && Contains(value, ">")) value.remove_prefix(value.find('>') + 1);
    // The number is spoken before the currency, so "$80" is judged as "80" and gets "an". "11" and
    // "18" count only as a number's first two digits with no third one: "11 songs" gets "an",
    // "110" gets "a". An empty value gets "a".
    if (value.starts_with('$')) value.remove_prefix(1);
    // Eight, eleven, eighteen and eighty.
    const bool soundsOpen = value.starts_with('8') || ((value.starts_with("11") || value.starts_with("18")) &&
                                                       (value.size() == 2 || !std::isdigit(value[2])));
    return soundsOpen || (!value.empty() && IsVowel(value[0])) ? "an" : "a";
}

std::string PrependAOrAn(std::string_view value, bool bold) {
    return fmt::format("{} {}", GetAOrAn(value), bold ? BoldText(value) : std::string(value));
}

std::string AppendPossessiveForName(std::string_view name) {
    if (name.empty()) return {};
    // Only this copy loses its closing tags, to find the last letter that is seen. The ending goes
    // after the whole name: "<b>James</b>" becomes "<b>James</b>'".
    std::string_view letters = name;
    while (letters.ends_with('>') && Contains(letters, "<")) letters = letters.substr(0, letters.rfind('<'));
    return std::string(name) + (letters.ends_with('s') ? "'" : "'s");
}

std::string ChooseIsOrAre(std::string_view prevWord) { return prevWord.ends_with('s') ? "are" : "is"; }

// Only exactly 1 is singular, so 0, 1.5 and -1 all take the "s".
std::string AddSIfPluralOrNone(double count) { return count == 1 ? "" : "s"; }

std::string AddESIfPluralOrNone(double count) { return count == 1 ? "" : "es"; }

std::string StringWithCount(int64_t count, std::string_view suffix) {
    return fmt::format("{} {}{}", count, suffix, AddSIfPluralOrNone(double(count)));
}

std::string YearsSpent(int years) { return years == 0 ? "less than a year" : StringWithCount(years, "year"); }

std::string AddOrdinalIndicator(int number) {
    constexpr const char* ENDINGS[] = {"th", "st", "nd", "rd"};
    const int lastDigit = number % 10;
    // The tens digit decides first: 111 leaves 11, whose tens digit is 1, so it is "111th", while
    // 121 leaves 21 and is "121st". A negative number has a negative last digit or 0 and gets
    // "th", which also keeps the index inside the array.
    const bool isTeen = number % 100 / 10 == 1;
    return std::to_string(number) + ENDINGS[isTeen || lastDigit < 0 || lastDigit > 3 ? 0 : lastDigit];
}

std::string IntToRoman(int num) {
    // From the largest down, with the pairs such as 900 in their places, so that taking the
    // largest that fits is enough: 1994 gives M, then CM, XC and IV. In another order the numerals
    // would come out wrong.
    constexpr std::pair<int, const char*> NUMERALS[] = {{1000, "M"}, {900, "CM"}, {500, "D"}, {400, "CD"}, {100, "C"},
                                                        {90, "XC"},  {50, "L"},   {40, "XL"}, {10, "X"},   {9, "IX"},
                                                        {5, "V"},    {4, "IV"},   {1, "I"}};
    if (num < 1 || num > 3999) throw std::invalid_argument("Input must be between 1 and 3999");
    std::string roman;
    for (const auto& [worth, numeral] : NUMERALS)
        for (; num >= worth; num -= worth) roman += numeral;
    return roman;
}

std::string SecondToFirstPerson(std::string_view eventString) {
    // After these words "you" is never the subject: "The people behind you were loud."
    constexpr std::string_view PREPOSITIONS[] = {" about",  " above", " around", " at", " behind", " below",
                                                 " beside", " from",  " near",   " of", " to",     " with"};
    // Each works on what those before it left, so the narrower ones come first.
    constexpr std::pair<const char*, const char*> SWAPS[] = {
        {"You're", "I'm"},        {"You've", "I've"},      {"you've", "I've"},    {"you're", "I'm"},
        {"Your ", "My "},         {"your ", "my "},        {"You are ", "I am "}, {"you are ", "I am "},
        {"You were ", "I was "},  {"you were ", "I was "}, {"You ", "I "},        {", you ", ", I "},
        {" and you ", " and I "}, {"you ", "me "},         {"you!", "me!"},       {"you.", "me."},
        {"you'll", "I'll"},       {"You'll", "I'll"}};
    std::string text(eventString);
    for (size_t at = 0; (at = text.find(" you ", at)) != text.npos; at++) {
        const std::string_view before(text.data(), at);
        if (std::ranges::any_of(PREPOSITIONS, [before](std::string_view word) { return before.ends_with(word); }))
            text.replace(at, 4, " me");
    }
    for (const auto& [second, first] : SWAPS)
        if (Contains(text, second)) text = ReplaceAll(text, second, first);
    return text;
}

std::string PrettyListString(const std::vector<std::string>& list) { return StringListToStringWithCommas(list, true); }

std::string StringListToStringWithCommas(const std::vector<std::string>& stringList, bool addAnd) {
    // Below two items there is nothing to put an "and" between, and an empty list has no last item
    // to take.
    if (!addAnd || stringList.size() < 2) return CombineStringListToString(stringList, ", ");
    return fmt::format("{} and {}", fmt::join(stringList.begin(), stringList.end() - 1, ", "), stringList.back());
}

std::string CombineStringListToString(const std::vector<std::string>& strings, std::string_view separator,
                                      bool omitLastSeparator) {
    const bool endsWithSeparator = strings.size() > 1 && !omitLastSeparator;
    return fmt::format("{}{}", fmt::join(strings, separator), endsWithSeparator ? separator : "");
}

std::string AddCharAfterEachStringInList(const std::vector<std::string>& stringList, std::string_view characterToAdd,
                                         bool skipLast, bool shouldBold) {
    std::string text;
    for (const std::string& item : stringList) {
        text += shouldBold ? BoldText(item) : item;
        if (!skipLast || !isLastInList(stringList, item)) text += characterToAdd;
    }
    return text;
}

std::string AddCharBeforeEachStringInList(const std::vector<std::string>& stringList, std::string_view characterToAdd,
                                          bool skipLast, bool skipFirst, bool shouldBold) {
    std::string text;
    for (const std::string& item : stringList) {
        // With "-" before A and B, `skipLast` gives "-AB". For A alone it still gives "-A", unless
        // `skipFirst` is set too.
        const bool isSpared = skipLast && isLastInList(stringList, item) && (skipFirst || stringList.size() > 1);
        if (!isSpared) text += characterToAdd;
        text += shouldBold ? BoldText(item) : item;
    }
    return text;
}

}  // namespace ZtUtils
