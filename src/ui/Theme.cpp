/*
 * Holds the one theme and the helpers that turn meanings, scores and written colours into colours.
 * ThemeManager is built on first use and is constant from then on; the helpers reach it through
 * Colors(). HexToColor reads both hex digits and plain names, and falls back to white rather than
 * failing.
 */
#include "ui/Theme.h"

#include "engine/Screen.h"
#include "util/ZtUtils/RichText.h"
#include "util/ZtUtils/Strings.h"
#include "util/ZtUtils/Tables.h"

#include <algorithm>
#include <charconv>

ThemeDataClass::ThemeDataClass() = default;

Gradient ThemeDataClass::Sheen(Color bright) { return {{bright, bright.Towards(PALETTE.sill, 0.5f)}}; }

// The strings can be made from currentTheme because it is declared before them, and members are
// initialised in the order of their declaration.
ThemeManager::ThemeManager()
    : posGreenColorHex("#" + currentTheme.posGreenColor.Hex()),
      negRedColorHex("#" + currentTheme.negRedColor.Hex()),
      neutBlackColorHex("#" + currentTheme.neutBlackColor.Hex()) {}

const ThemeManager* ThemeManager::TheOne() {
    // A static inside the function is built at the first call, even if that comes from the
    // start-up of another file, and the language guarantees that this happens once even with
    // several threads.
    static const ThemeManager manager;
    return &manager;
}

std::string ThemeManager::GetRichTextTag(Color color) { return "<color=#" + color.Hex() + ">"; }

namespace UIUtils {

ButtonThemePreset GetButtonThemePreset(ButtonThemeType buttonThemeType) {
    const ThemeDataClass& theme = Colors();
    // In the order of ButtonThemeType.
    const ButtonThemePreset presets[] = {
        {theme.greenBtnGradientBottom, theme.greenBtnGradientTop, theme.greenBtnText, theme.borders},
        {theme.redBtnGradientBottom, theme.redBtnGradientTop, theme.redBtnText, theme.borders},
        {theme.blueBtnGradientBottom, theme.blueBtnGradientTop, theme.blueBtnText, theme.borders},
        {theme.yellowBtnGradientBottom, theme.yellowBtnGradientTop, theme.yellowBtnText, theme.borders},
        {theme.orangeBtnGradientBottom, theme.orangeBtnGradientTop, theme.orangeBtnText, theme.borders},
        {theme.greyBtnGradientBottom, theme.greyBtnGradientTop, theme.greyBtnText, theme.borders},
        {theme.navyBtnGradientBottom, theme.navyBtnGradientTop, theme.navyBtnText, theme.borders},
        {theme.purpleBtnGradientBottom, theme.purpleBtnGradientTop, theme.purpleBtnText, theme.borders},
    };
    // The type's number picks the row, GREEN_BUTTON being 0, so a new type needs its row at the
    // same place. NONE is -1 and has no row of its own, which is why it is replaced first.
    return ZtUtils::RowOf(presets,
                          buttonThemeType == ButtonThemeType::NONE ? ButtonThemeType::BLUE_BUTTON : buttonThemeType);
}

Color LerpTextColor(double valueToLerpOn) {
    const ThemeDataClass& theme = Colors();
    if (valueToLerpOn >= 100) return theme.sliderGreen;
    // Zero, negative scores and NaN all give a share of 0, which is plain red.
    const float share = valueToLerpOn > 0 ? float(valueToLerpOn / 100) : 0;
    // The two blends follow each other with the same share. At 50, red goes halfway to yellow and
    // the result halfway to green: a quarter red, a quarter yellow and half green.
    return theme.sliderRed.Towards(theme.sliderYellow, share).Towards(theme.sliderGreen, share);
}

void LerpTextColor(ui::Field& label, double valueToLerpOn) { label.SetColor(LerpTextColor(valueToLerpOn)); }

std::string StringDefaultTextColor(std::string_view text) { return ZtUtils::StringColor(text, Colors().text); }

// Expects the name in lower case, which HexToColor sees to.
static Color NamedColor(std::string_view name) {
    constexpr std::pair<std::string_view, uint32_t> NAMES[] = {
        {"black", 0x000000},  {"grey", 0x808080},   {"gray", 0x808080},   {"silver", 0xC0C0C0}, {"red", 0xFF0000},
        {"maroon", 0x800000}, {"brown", 0xA52A2A},  {"orange", 0xFFA500}, {"yellow", 0xFFFF00}, {"olive", 0x808000},
        {"lime", 0x00FF00},   {"green", 0x008000},  {"teal", 0x008080},   {"cyan", 0x00FFFF},   {"blue", 0x0000FF},
        {"navy", 0x000080},   {"purple", 0x800080}, {"magenta", 0xFF00FF}};
    for (const auto& [known, rgb] : NAMES)
        if (known == name) return Color::Rgb(rgb);
    // The default colour is white, so "white" needs no entry and an unknown name gives the same.
    return {};
}

Color HexToColor(std::string_view hexString) {
    if (!hexString.starts_with('#')) return NamedColor(ZtUtils::ToLower(hexString));
    const std::string_view written = hexString.substr(1);
    const bool isShort = written.size() == 3 || written.size() == 4;
    std::string digits;
    // The short forms double each digit: "#f80" becomes "ff8800". Six digits then get FF, fully
    // opaque, so that eight are left to read.
    for (const char digit : written) digits.append(isShort ? 2 : 1, digit);
    if (digits.size() == 6) digits += "FF";

    uint32_t rgba = 0;
    const char* end = digits.data() + digits.size();
    // The parser stops at the first character that isn't a hex digit, so anything short of the end
    // means a wrong digit: "#12345g" gives white.
    if (digits.size() != 8 || std::from_chars(digits.data(), end, rgba, 16).ptr != end) return {};
    // The upper three bytes are the colour and the lowest is the alpha: 80 in hex is 128, or about
    // 0.5.
    Color color = Color::Rgb(rgba >> 8);
    color.a = float(rgba & 255) / 255;
    return color;
}

}  // namespace UIUtils
