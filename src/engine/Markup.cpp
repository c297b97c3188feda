#include "engine/Markup.h"

#include "engine/Screen.h"
#include "util/Color.h"

#include <algorithm>
#include <cctype>
#include <utility>

namespace {

struct Tag {
    std::string name, value;
    bool closes = false;
    size_t length = 0;
};

// The tag that the text begins with, if it is one of ours.
std::optional<Tag> ReadTag(std::string_view text) {
    constexpr size_t LONGEST_TAG = 18;
    if (text[0] != '<') return {};
    const size_t end = text.substr(0, LONGEST_TAG).find('>');
    if (end == text.npos) return {};
    Tag tag{.closes = text[1] == '/', .length = end + 1};
    bool isInValue = false;
    for (const unsigned char letter : text.substr(0, end).substr(tag.closes ? 2 : 1)) {
        if (letter == '=') isInValue = true;
        else if (std::isalnum(letter)) (isInValue ? tag.value : tag.name) += char(std::tolower(letter));
        else if (letter != '#') return {};
    }
    for (const char* known : {"b", "i", "u", "s", "size", "color", "nobr", "figure"})
        if (tag.name == known) return tag;
    return {};
}

std::string Opening(const Tag& tag) {
    if (tag.name == "color")
        return "<font color='#" + (tag.value.size() == 8 ? tag.value.substr(6) : "") + tag.value.substr(0, 6) + "'>";
    if (tag.name != "size") return tag.name == "nobr" ? "" : "<" + tag.name + ">";
    int size = 1;  // The looks have seven sizes, which end here; 36 changes nothing.
    for (const int end : {27, 32, 39, 48, 63, 79}) size += std::atoi(tag.value.c_str()) > end;
    return "<font size='" + std::to_string(size) + "'>";  // Qt skips a value without quotes.
}

std::string Closing(const Tag& tag) {
    if (tag.name == "nobr") return "";
    return tag.name == "color" || tag.name == "size" ? "</font>" : "</" + tag.name + ">";
}

enum class Breaks { ANYWHERE, NOT_AFTER_NUMBERS, NOWHERE };

// Blanks that hold are written as entities, since Qt makes a plain one of the letter itself.
// Also sets numbers alike wherever they come from: a real minus, and no blank before a percent sign.
// `before` is the letter that the text follows.
std::string Escaped(std::string_view text, unsigned char before, Breaks breaks) {
    std::string escaped;
    for (size_t i = 0; i < text.size(); before = text[i++]) {
        const char letter = text[i], next = i + 1 < text.size() ? text[i + 1] : ' ';
        if (letter == ' ' && next == '%' && std::isdigit(before)) continue;
        const bool joinsWords = std::isalnum(before) || before == '%' || before >= 0x80;
        const bool isHeld = breaks == Breaks::NOWHERE || (breaks == Breaks::NOT_AFTER_NUMBERS && std::isdigit(before) &&
                                                          (next == ' ' || std::isalpha((unsigned char)next)));
        if (letter == '<') escaped += "&lt;";
        else if (letter == '>') escaped += "&gt;";
        else if (letter == '&') escaped += "&amp;";
        else if (letter == '\n') escaped += "<br>";
        else if (letter == ' ' && isHeld) escaped += "&nbsp;";
        else if (letter == '-' && (next == '$' || (next >= '0' && next <= '9')))
            escaped += joinsWords ? "-\u2060" : "−\u2060";  // Stays with its number.
        else if (letter == '+' && next == '$') escaped += "+\u2060";
        else if (letter == '/' && (std::isdigit(before) || i == 0)) escaped += "/\u2060";  // "$5/yr"
        else escaped += letter;
    }
    return escaped;
}

// Hands each piece of text between two tags to `take`, with all the tags that are open there.
template <class Take> void EachPiece(std::string_view text, Take take) {
    std::vector<Tag> open;
    size_t from = 0;
    for (size_t at = text.find('<'); at != text.npos; at = text.find('<', at + 1)) {
        const auto tag = ReadTag(text.substr(at));
        if (!tag) continue;
        if (at > from) take(text.substr(from, at - from), open);
        from = at + tag->length;
        const auto last = std::ranges::find(open.rbegin(), open.rend(), tag->name, &Tag::name);
        if (!tag->closes) open.push_back(*tag);
        else if (last != open.rend()) open.erase(std::next(last).base());
    }
    if (from < text.size()) take(text.substr(from), open);
}

bool IsIn(const std::vector<Tag>& open, std::string_view name) {
    return std::ranges::find(open, name, &Tag::name) != open.end();
}

// A figure is small, its label quiet and its value bold.
std::vector<Tag> FigureLook(std::vector<Tag> tags, bool isLabel, const Color& quiet) {
    std::erase_if(tags, [&](const Tag& tag) { return tag.name == "figure" || (isLabel && tag.name == "i"); });
    if (!IsIn(tags, "size")) tags.push_back({"size", "30"});
    tags.push_back(isLabel ? Tag{"color", quiet.Hex()} : Tag{"b"});
    return tags;
}

}  // namespace

std::string engine::ToStyledText(std::string_view tagged, const Color& quiet) {
    // A <nobr> that never closes only keeps a minus with its number, which happens anyway.
    const bool hasNoBreakSpan = tagged.find("</nobr>") != tagged.npos;
    std::string styled;
    unsigned char before = ' ';
    bool followsFigure = false, owesBlank = false;
    EachPiece(tagged, [&](std::string_view piece, const std::vector<Tag>& open) {
        const bool isSlanted = IsIn(open, "i"), isInFigure = IsIn(open, "figure");
        const bool isBlank = piece.find_first_not_of(' ') == piece.npos;
        const bool isLabel = isInFigure && isSlanted && piece.ends_with(':');
        if (followsFigure && !isInFigure && isBlank) {
            owesBlank = true;
            return;
        }
        // Figures in a row stand apart, and a line may only break where the next one begins.
        if (isLabel && followsFigure) styled += "&nbsp;&nbsp;&nbsp; ";
        else if (owesBlank) styled += ' ';
        // The unit of a shortened amount: without room before it, "6b" reads as "66".
        if (!isLabel && isSlanted && std::isdigit(before) && std::isalpha((unsigned char)piece[0])) styled += "&#8239;";

        const bool isHeld = isLabel || (isInFigure && isBlank) || (hasNoBreakSpan && IsIn(open, "nobr"));
        std::vector<Tag> figureLook;
        if (isInFigure) figureLook = FigureLook(open, isLabel, quiet);
        const std::vector<Tag>& tags = isInFigure ? figureLook : open;
        for (const Tag& tag : tags) styled += Opening(tag);
        styled += Escaped(piece, std::exchange(before, piece.back()),
                          isHeld       ? Breaks::NOWHERE
                          : isInFigure ? Breaks::NOT_AFTER_NUMBERS
                                       : Breaks::ANYWHERE);
        for (auto tag = tags.rbegin(); tag != tags.rend(); ++tag) styled += Closing(*tag);
        followsFigure = isInFigure;
        owesBlank = false;
    });
    return styled;
}

std::string ui::PlainText(std::string_view tagged) {
    std::string plain;
    EachPiece(tagged, [&](std::string_view piece, const auto&) { plain += piece; });
    return plain;
}
