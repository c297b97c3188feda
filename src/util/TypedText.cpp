#include "util/TypedText.h"

std::string CleanTypedText(std::string_view typed, int mostLetters) {
    constexpr std::string_view REFUSED = "<>%^*@{}\x7F";
    std::string clean;
    int letters = 0;
    for (const char byte : typed) {
        const bool isControl = static_cast<unsigned char>(byte) < ' ';
        if (isControl || REFUSED.find(byte) != REFUSED.npos || (byte == ' ' && clean.empty())) continue;
        const bool beginsLetter = (byte & 0xC0) != 0x80;
        if (beginsLetter && ++letters > mostLetters) break;
        clean += byte;
    }
    clean.erase(clean.find_last_not_of(' ') + 1);
    return clean;
}
