// The helpers of ZtUtils whose colours are the theme's.
#include "ui/Theme.h"
#include "util/ZtUtils/RichText.h"

namespace ZtUtils {

Color GetConditionColor(bool condition, bool onLight) {
    const ThemeDataClass& theme = Colors();
    if (onLight) return condition ? theme.posGreenColor : theme.negRedColor;
    return condition ? theme.sliderGreen : theme.sliderRed;
}

std::string StringLPColor(std::string_view text) { return StringColor(text, Colors().lifePoints); }

Color GetTextColorWithBkg(Color bkgColor) {
    // The theme's own text is light, so it is no choice here.
    constexpr float DARK_LETTERS_ABOVE = 186;
    return GetColorLuminance(bkgColor) > DARK_LETTERS_ABOVE ? PALETTE.onLight : Colors().textInverse;
}

}  // namespace ZtUtils
