/*
 * Turns UTF-8 into code points and back, and changes case by a fixed table instead of the locale.
 * Decode and Encode share the table of the first letter of each length: one refuses overlong forms
 * by it, the other picks its length. Upper and Lower read the same runs of capitals from opposite
 * sides, and IsLetter counts as a letter whatever differs between the two.
 */
#include "util/Utf8.h"

#include <bit>

namespace Utf8 {

namespace {

// The first letter that takes 1, 2, 3 and 4 bytes, and the first that there isn't.
constexpr char32_t FIRST_OF_LENGTH[] = {0, 0, 0x80, 0x800, 0x10000, 0x110000};
constexpr int MOST_BYTES = 4, BITS_IN_FOLLOWER = 6;

bool IsFollower(char byte) { return (byte & 0xC0) == 0x80; }
bool IsSurrogate(char32_t letter) { return letter >= 0xD800 && letter <= 0xDFFF; }

// A run of capitals, and how far behind each its small letter stands. At a distance of 1 the two take turns.
struct Capitals {
    // At distance 1 capitals stand an even number of steps from the first, so a run has to begin
    // with one: from 0x100, 0x102 is a capital and 0x101 a small letter.
    bool Has(char32_t letter) const {
        return letter >= first && letter <= last && (distance != 1 || (letter - first) % 2 == 0);
    }

    char32_t first, last;
    int distance;
};
// The gaps between runs matter. × stands between Ö and Ø, and within a run it would become ÷.
constexpr Capitals CAPITALS[] = {{U'A', U'Z', 32}, {U'À', U'Ö', 32}, {U'Ø', U'Þ', 32}, {U'Ā', U'Į', 1}, {U'Ĳ', U'Ķ', 1},
                                 {U'Ĺ', U'Ň', 1},  {U'Ŋ', U'Ŷ', 1},  {U'Ź', U'Ž', 1},  {U'Ș', U'Ț', 1}, {U'Ạ', U'Ỹ', 1},
                                 {U'Α', U'Ρ', 32}, {U'Σ', U'Ω', 32}, {U'Ѐ', U'Џ', 80}, {U'А', U'Я', 32}};

}  // namespace

std::u32string Decode(std::string_view text) {
    std::u32string letters;
    for (size_t at = 0; at < text.size();) {
        const unsigned char lead = text[at++];
        // The leading ones of the first byte: 0 for ASCII, 1 for a stray follower, 2 to 4 for a
        // sequence.
        const int length = std::countl_one(lead);
        if (length == 0) letters += lead;
        if (length < 2 || length > MOST_BYTES) continue;
        char32_t letter = lead & (0x7F >> length);
        int read = 1;
        // Stops in front of a byte that is no follower without using it up, so the letter after a
        // cut sequence survives.
        for (; read < length && at < text.size() && IsFollower(text[at]); read++)
            letter = letter << BITS_IN_FOLLOWER | (text[at++] & 0x3F);
        const bool fitsLength = letter >= FIRST_OF_LENGTH[length] && letter < FIRST_OF_LENGTH[length + 1];
        if (read == length && fitsLength && !IsSurrogate(letter)) letters += letter;
    }
    return letters;
}

std::string Encode(std::u32string_view letters) {
    std::string text;
    for (const char32_t letter : letters) {
        int length = 1;
        while (length < MOST_BYTES && letter >= FIRST_OF_LENGTH[length + 1]) length++;
        int shift = (length - 1) * BITS_IN_FOLLOWER;
        // The cast keeps the low byte: for a length of 2, 0xFF00 >> 2 ends in 0xC0. So é, 0xE9,
        // becomes 0xC3 0xA9.
        text += char(length == 1 ? letter : 0xFF00 >> length | letter >> shift);
        while ((shift -= BITS_IN_FOLLOWER) >= 0) text += char(0x80 | (letter >> shift & 0x3F));
    }
    return text;
}

std::string FirstLetter(std::string_view text) {
    // Begins at 1, so a stray follower in front is still taken. For an empty text substr gives an
    // empty one.
    size_t length = 1;
    while (length < text.size() && IsFollower(text[length])) length++;
    return std::string(text.substr(0, length));
}

char32_t Upper(char32_t letter) {
    // For a letter smaller than the distance the subtraction wraps around to a huge number, which
    // no run holds.
    for (const Capitals& run : CAPITALS)
        if (run.Has(letter - run.distance)) return letter - run.distance;
    return letter;
}

char32_t Lower(char32_t letter) {
    for (const Capitals& run : CAPITALS)
        if (run.Has(letter)) return letter + run.distance;
    return letter;
}

bool IsLetter(char32_t letter) {
    // Latin letters without a partner, such as ß and ı, and the accents that follow a letter.
    const bool isLatin = letter >= U'ß' && letter <= 0x36F && letter != U'÷';
    return isLatin || Upper(letter) != Lower(letter);
}

}  // namespace Utf8
