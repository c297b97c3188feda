/*
 * Checks that text can be read against the colours behind it, and that colours are computed and
 * parsed as expected at the edges of their input. The contrast tests gather colours from the
 * palette and the button presets, so a new bright colour or button type is covered without a
 * change here. Both measure with Contrast against one common minimum.
 */
#include "ui/Theme.h"

#include "support/GameTest.h"
#include "support/TextCases.h"
#include "util/ZtUtils.h"

#include <cmath>

namespace {

constexpr double LEAST_CONTRAST = 4.5;

const ThemeDataClass& theme = Colors();

double Contrast(Color one, Color other) {
    const auto linear = [](double c) { return c <= 0.04045 ? c / 12.92 : std::pow((c + 0.055) / 1.055, 2.4); };
    const auto light = [&](Color c) {
        return 0.2126 * linear(c.r) + 0.7152 * linear(c.g) + 0.0722 * linear(c.b) + 0.05;
    };
    return std::max(light(one), light(other)) / std::min(light(one), light(other));
}

}  // namespace

TEST(Theme, EveryBrightColourCanBeReadOnEverySurface) {
    std::vector<Color> brights, surfaces{PALETTE.ground, PALETTE.wall, PALETTE.raised};
    PALETTE.EachField([&](const char*, Color color) {
        if (ZtUtils::GetColorLuminance(color) > 128) brights.push_back(color);
    });
    // Shades are made before the score colours join brights, so those add no surfaces but are
    // still tried on all of them.
    for (const Color bright : brights) surfaces.push_back(ThemeDataClass::Shade(bright));
    for (const int score : {25, 50, 75}) brights.push_back(UIUtils::LerpTextColor(score));
    for (const Color bright : brights) {
        EXPECT_GE(Contrast(PALETTE.onLight, bright), LEAST_CONTRAST) << bright.Hex();
        for (const Color surface : surfaces)
            EXPECT_GE(Contrast(bright, surface), LEAST_CONTRAST) << bright.Hex() << " on " << surface.Hex();
    }
    for (const Color surface : surfaces) EXPECT_EQ(ZtUtils::GetTextColorWithBkg(surface), theme.textInverse);
    // 0xB9 and 0xBB are 185 and 187, so the change from light to dark text is pinned between them.
    EXPECT_EQ(ZtUtils::GetTextColorWithBkg(Color::Rgb(0xB9B9B9)), theme.textInverse);
    EXPECT_EQ(ZtUtils::GetTextColorWithBkg(Color::Rgb(0xBBBBBB)), PALETTE.onLight);
}

TEST(Theme, EveryButtonCanBeRead) {
    for (const ButtonThemeType type : ZtUtils::GetEnumValues<ButtonThemeType>()) {
        const ButtonThemePreset preset = UIUtils::GetButtonThemePreset(type);
        for (const Color fill : {preset.bkgGradientTop, preset.bkgGradientBottom})
            EXPECT_GE(Contrast(preset.textColor, fill), LEAST_CONTRAST) << int(type);
    }
}

TEST(Theme, ScoresAndGradientsHoldAtTheirEnds) {
    EXPECT_EQ(UIUtils::LerpTextColor(-20), theme.sliderRed);
    EXPECT_EQ(UIUtils::LerpTextColor(250), theme.sliderGreen);
    EXPECT_EQ(theme.goodGradient.Evaluate(NAN), theme.sliderRed);
    EXPECT_EQ(theme.goodGradient.Evaluate(0.5), theme.sliderYellow);
    // Yellow sits at 0.5 and green at 1, so 0.75 is halfway between the two.
    EXPECT_EQ(theme.goodGradient.Evaluate(0.75), theme.sliderYellow.Towards(theme.sliderGreen, 0.5));
    EXPECT_EQ(theme.goodGradient.Evaluate(3), theme.sliderGreen);
}

TEST(Theme, ReadsWrittenColours) {
    const auto read = [](const char* written) { return UIUtils::HexToColor(written).Hex(); };
    // Short forms double each digit, so "#f084" becomes FF008844. Text that can't be read gives
    // opaque white.
    ExpectTexts({
        {read("#0a3871"), "0A3871FF"},
        {read("#0a387180"), "0A387180"},
        {read("#f08"), "FF0088FF"},
        {read("#f084"), "FF008844"},
        {read("Red"), "FF0000FF"},
        {read("#12345"), "FFFFFFFF"},
        {read("#12x456"), "FFFFFFFF"},
        {read(""), "FFFFFFFF"},
    });
}
