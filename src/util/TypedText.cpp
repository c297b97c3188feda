#include "util/TypedText.h"

#include "util/Utf8.h"

#include <algorithm>

namespace {

struct Run {
    char32_t first, last;
};

// What could begin a tag or a text token.
constexpr std::u32string_view REFUSED = U"<>%^*@{}";

constexpr Run SPACES[] = {{'\t', '\r'},     {' ', ' '},       {0x85, 0x85},     {0xA0, 0xA0},     {0x1680, 0x1680},
                          {0x2000, 0x200A}, {0x2028, 0x2029}, {0x202F, 0x202F}, {0x205F, 0x205F}, {0x3000, 0x3000}};

// What nobody can see, or what turns the text around it.
constexpr Run UNSEEN[] = {
    {0, 0x1F},            // Controls.
    {0x7F, 0x9F},         // More controls.
    {0xAD, 0xAD},         // Soft hyphen.
    {0x34F, 0x34F},       // Grapheme joiner.
    {0x61C, 0x61C},       // Arabic direction mark.
    {0x115F, 0x1160},     // Hangul fillers.
    {0x17B4, 0x17B5},     // Silent Khmer vowels.
    {0x180B, 0x180F},     // Mongolian selectors.
    {0x200B, 0x200B},     // Space without width.
    {0x200E, 0x200F},     // Direction marks.
    {0x202A, 0x202E},     // Direction overrides.
    {0x2060, 0x206F},     // Word joiner, direction isolates.
    {0x2800, 0x2800},     // Empty Braille cell.
    {0x3164, 0x3164},     // Hangul filler.
    {0xE000, 0xF8FF},     // Private use.
    {0xFDD0, 0xFDEF},     // No characters.
    {0xFE00, 0xFE0E},     // Variation selectors.
    {0xFEFF, 0xFEFF},     // Byte order mark.
    {0xFFA0, 0xFFA0},     // Narrow Hangul filler.
    {0xFFF0, 0xFFFF},     // Annotations, placeholders.
    {0x1BCA0, 0x1BCA3},   // Shorthand controls.
    {0x1D173, 0x1D17A},   // Music controls.
    {0xE0000, 0x10FFFF},  // Tags, selectors, and the private use where our icons live.
};

// Unseen too, but emoji and some scripts need them between two letters.
constexpr Run JOINERS[] = {{0x200C, 0x200D}};

// They change the letter before them. Piled up, they would run over the lines above and below.
constexpr Run MARKS[] = {{0x300, 0x36F},   {0x483, 0x489},   {0x1AB0, 0x1AFF}, {0x1DC0, 0x1DFF},
                         {0x20D0, 0x20FF}, {0xFE0F, 0xFE0F}, {0xFE20, 0xFE2F}};
constexpr int MOST_MARKS_ON_LETTER = 2;

template <size_t Count> bool IsIn(const Run (&runs)[Count], char32_t letter) {
    return std::ranges::any_of(runs, [letter](Run run) { return letter >= run.first && letter <= run.last; });
}

bool IsGap(char32_t letter) { return letter == ' ' || IsIn(JOINERS, letter); }

}  // namespace

std::string CleanTypedText(std::string_view typed, int mostLetters) {
    std::u32string clean;
    int marks = 0;
    for (char32_t letter : Utf8::Decode(typed)) {
        if (std::ssize(clean) >= mostLetters) break;
        if (IsIn(SPACES, letter)) letter = ' ';
        if (IsIn(UNSEEN, letter) || REFUSED.find(letter) != REFUSED.npos) continue;
        if (letter == ' ' && !clean.empty() && IsIn(JOINERS, clean.back())) clean.pop_back();
        const bool isMark = IsIn(MARKS, letter), followsLetter = !clean.empty() && !IsGap(clean.back());
        if ((isMark || IsGap(letter)) && !followsLetter) continue;
        marks = isMark ? marks + 1 : 0;
        if (marks <= MOST_MARKS_ON_LETTER) clean += letter;
        // This is a token too.
        if (clean.ends_with(U"a/an")) clean[clean.size() - 3] = ' ';
    }
    if (!clean.empty() && IsGap(clean.back())) clean.pop_back();
    return Utf8::Encode(clean);
}
