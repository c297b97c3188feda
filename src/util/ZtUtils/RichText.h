// Wraps texts in the tags that screens understand, and picks the theme's colours for good and bad news.
#pragma once
#include "util/Color.h"

#include <string>
#include <string_view>

struct Gradient;

namespace ZtUtils {

std::string BoldText(std::string_view s);
std::string BoldText(double number);
inline std::string Bold(std::string_view s) { return BoldText(s); }
std::string Italicize(std::string_view s);
std::string Underline(std::string_view s);
std::string StrikethroughText(std::string_view s);
std::string ApplyTextSizeOnString(std::string_view s, int textSize);

std::string StringColor(std::string_view text, Color color);
// The "#" may be left out.
std::string StringColor(std::string_view text, std::string_view colorHex);
std::string StringGreen(std::string_view text, bool onLight = false);
std::string StringRed(std::string_view text, bool onLight = false);
// Green when the condition holds, else red.
std::string StringConditionColor(std::string_view text, bool condition, bool onLight = true);
Color GetConditionColor(bool condition, bool onLight = true);
// In the colour of life points.
std::string StringLPColor(std::string_view text);

Color ColorFromGradient(const Gradient& gradient, double value);
// From 0 for black to 255 for white. What shows through counts as light.
float GetColorLuminance(Color color);
// The colour in which words are read best on that background.
Color GetTextColorWithBkg(Color bkgColor);

}  // namespace ZtUtils
