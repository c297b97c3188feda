/*
 * Builds tagged strings and chooses or measures colours. Green and red texts pass through
 * StringConditionColor, which asks GetConditionColor for the shade and hands it to StringColor.
 * The text goes into the tags unchanged, so tags already in it stay active and wrappers can be
 * nested.
 */
#include "util/ZtUtils/RichText.h"

#include "util/Gradient.h"
#include "util/ZtUtils/Formats.h"
#include "util/ZtUtils/Strings.h"

#include <fmt/format.h>

namespace ZtUtils {

std::string BoldText(std::string_view s) { return fmt::format("<b>{}</b>", s); }

std::string BoldText(double number) { return BoldText(GeneralNumber(number)); }

std::string Italicize(std::string_view s) { return fmt::format("<i>{}</i>", s); }

std::string Underline(std::string_view s) { return fmt::format("<u>{}</u>", s); }

std::string StrikethroughText(std::string_view s) { return fmt::format("<s>{}</s>", s); }

std::string ApplyTextSizeOnString(std::string_view s, int textSize) {
    return fmt::format("<size={}>{}</size>", textSize, s);
}

std::string StringColor(std::string_view text, Color color) { return StringColor(text, color.Hex()); }

std::string StringColor(std::string_view text, std::string_view colorHex) {
    // "ff0000" and "#ff0000" give the same tag.
    return fmt::format("<color={}{}>{}</color>", Contains(colorHex, "#") ? "" : "#", colorHex, text);
}

// The flag must be passed on, because its default here is false but true in StringConditionColor.
std::string StringGreen(std::string_view text, bool onLight) { return StringConditionColor(text, true, onLight); }

std::string StringRed(std::string_view text, bool onLight) { return StringConditionColor(text, false, onLight); }

std::string StringConditionColor(std::string_view text, bool condition, bool onLight) {
    return StringColor(text, GetConditionColor(condition, onLight));
}

Color ColorFromGradient(const Gradient& gradient, double value) { return gradient.Evaluate(value); }

float GetColorLuminance(Color color) {
    // The three weights add up to 1, so opaque white gives 255. Black at half opacity gives 127.5.
    return (1 - color.a + 0.299f * color.r + 0.587f * color.g + 0.114f * color.b) * 255;
}

}  // namespace ZtUtils
