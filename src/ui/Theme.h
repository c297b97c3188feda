// The colours that rules ask for by their meaning, all taken from the palette: Colors().sliderGreen.
//
// Everything is light on dark. A colour is either bright, and then can be read as text on every surface, or it is a
// surface (the Bkg, card and modal colours), and then every bright colour can be read on it.
#pragma once
#include "ui/ButtonThemeType.h"
#include "ui/Palette.h"
#include "util/Gradient.h"

#include <string>
#include <string_view>

namespace ui {
class Field;
}

struct ThemeDataClass {
    ThemeDataClass();

    // A surface with a little of a bright colour in it.
    static constexpr Color Shade(Color bright) { return PALETTE.wall.Towards(bright, 0.12f); }
    // From a bright colour to a paler one.
    static Gradient Sheen(Color bright);

    Color primaryColor = PALETTE.lamp, primaryColor2 = PALETTE.line;
    Color secondaryColor = PALETTE.raised, secondaryColor2 = PALETTE.wall, completedGrey = PALETTE.soft;
    Color lifePoints = PALETTE.lamp, lifePoints2 = PALETTE.lampHigh, lifePointsBkg = Shade(lifePoints);
    Color specialBkg = Shade(PALETTE.assets), male = PALETTE.education, female = PALETTE.social;
    Color darkRed = Shade(PALETTE.loss), richBlue = Shade(PALETTE.education);
    // For values that are bad, or good, when they are high.
    Gradient badGradient{{PALETTE.gain, PALETTE.lamp, PALETTE.loss}};
    Gradient goodGradient{{PALETTE.loss, PALETTE.lamp, PALETTE.gain}};

    // The home screen, and what all screens share.
    Color eventLog = PALETTE.ground, eventLogText = PALETTE.text;
    Color advanceBtnGlow = PALETTE.lamp, newGameBtnGlow = PALETTE.lampHigh;
    Color canvas = PALETTE.ground, cards = PALETTE.wall, borders = PALETTE.line;
    Color buttons = PALETTE.raised, buttonText = PALETTE.text, text = PALETTE.text, textInverse = PALETTE.text;

    // Medals.
    Color diamondColor = PALETTE.skills, platinumColor = PALETTE.sill, goldColor = PALETTE.lamp;
    Color silverColor = PALETTE.soft, bronzeColor = PALETTE.misc, antiqueColor = PALETTE.achievement;

    // Buttons. The one that says yes is lit, and the one that says no is quiet.
    Color greenBtnGradientTop = PALETTE.lampHigh, greenBtnGradientBottom = PALETTE.lampLow;
    Color greenBtnText = PALETTE.onLight;
    Color blueBtnGradientTop = PALETTE.raised, blueBtnGradientBottom = PALETTE.raised, blueBtnText = PALETTE.text;
    Color redBtnGradientTop = PALETTE.raised, redBtnGradientBottom = PALETTE.raised, redBtnText = PALETTE.text;
    Color yellowBtnGradientTop = Shade(PALETTE.lamp), yellowBtnGradientBottom = yellowBtnGradientTop;
    Color yellowBtnText = PALETTE.lamp;
    Color orangeBtnGradientTop = Shade(PALETTE.misc), orangeBtnGradientBottom = orangeBtnGradientTop;
    Color orangeBtnText = PALETTE.misc;
    Color greyBtnGradientTop = PALETTE.wall, greyBtnGradientBottom = PALETTE.wall, greyBtnText = PALETTE.soft;
    Color navyBtnGradientTop = Shade(PALETTE.education), navyBtnGradientBottom = navyBtnGradientTop;
    Color navyBtnText = PALETTE.education;
    Color purpleBtnGradientTop = Shade(PALETTE.assets), purpleBtnGradientBottom = purpleBtnGradientTop;
    Color purpleBtnText = PALETTE.assets;

    // Skin, the only colours that aren't the palette's.
    Color bodyAsianColor = Color::Rgb(0xE4B68E), bodyWhiteColor = Color::Rgb(0xF7D6C0);
    Color bodyBrownColor = Color::Rgb(0xBD8053), bodyBlackColor = Color::Rgb(0x7F5238);

    Color traitColor = PALETTE.skills;
    Gradient traitsGradient = Sheen(traitColor);

    // Special careers.
    Color ceo = PALETTE.career, hero = PALETTE.education, criminal = PALETTE.misc;
    Color tuber = PALETTE.social, leader = PALETTE.achievement, musician = PALETTE.assets;

    // Tabs, dialogs and panels.
    Color tabBtnBkg = PALETTE.wall, tabText = PALETTE.text, tabSelected = PALETTE.raised;
    Color modalBkg = PALETTE.wall, modalBkg2 = PALETTE.ground, modalCard = PALETTE.raised;
    Color modalTitleText = PALETTE.text, modalDesc = PALETTE.text;
    Color modalBtn = PALETTE.raised, modalBtnText = PALETTE.text;
    Color modalBtnInv = PALETTE.lamp, modalBtnTextInv = PALETTE.onLight, modalSelected = Shade(PALETTE.lamp);
    Color panelBkg = PALETTE.ground, panelCard = PALETTE.wall, panelTitleText = PALETTE.text, panelLabel = PALETTE.soft;
    Color panelTabs = PALETTE.wall, panelTabsSelected = PALETTE.raised;
    Color panelTabsText = PALETTE.soft, panelTabsTextSelected = PALETTE.text;

    // Better and worse.
    Color sliderGreen = PALETTE.gain, sliderRed = PALETTE.loss, sliderYellow = PALETTE.lamp;
    Color sliderDisabledColor = PALETTE.wall, sliderDisabledColor2 = PALETTE.soft, sliderEnabledBkg = PALETTE.raised;
    Color posGreenColor = PALETTE.gain, negRedColor = PALETTE.loss, neutBlackColor = PALETTE.text;

    Color textColor = PALETTE.text, labelColor = PALETTE.soft, ageLabelColor = PALETTE.lamp;

    // Fame.
    Color fameColor = PALETTE.fame, fameListColor = Shade(fameColor), fameBorderColor = fameColor;
    Color socialMediaTagsColor = PALETTE.skills;

    // People.
    Color biologicalColor = PALETTE.career, adoptedColor = PALETTE.assets;
    Color appearanceSliderColor1 = PALETTE.assets, appearanceSliderColor2 = PALETTE.fame;
    Color appearanceSliderColor3 = PALETTE.social, siblings = PALETTE.misc;
    Color maleBkg = Shade(male), femaleBkg = Shade(female);
    Color maleBkgGradient = PALETTE.wall, femaleBkgGradient = PALETTE.wall;
    Color deadBkg = PALETTE.wall, deadBkgGradient = PALETTE.ground;
    Color workerBkg = Shade(PALETTE.career), workerBkgGradient = PALETTE.wall;
    Color ceoBkg = Shade(ceo), ceoBkgGradient = PALETTE.wall, heroBkg = Shade(hero), heroBkgGradient = PALETTE.wall;
    Color villainBkg = Shade(criminal), villainBkgGradient = PALETTE.wall;

    // Heroes, creators and heirlooms.
    Color rankS = PALETTE.lamp, rankA = PALETTE.fame, rankB = PALETTE.education, rankC = PALETTE.career;
    Color rankD = PALETTE.soft;
    Color tuberColor = tuber, tuberViral = PALETTE.lamp, heirloomColor = PALETTE.achievement;

    // Leading a nation.
    Gradient nationHappinessGradient = goodGradient;
    Color leaderColor = leader, tradeColor = PALETTE.career, militaryColor = PALETTE.misc, economyColor = PALETTE.lamp;
    Color nukeColor = PALETTE.fame, inheritMonarchyModalBkg = Shade(leader), landColor = PALETTE.hobby;
    Color npcCountryBannerWarColor = Shade(PALETTE.loss), warModal = Shade(militaryColor);
    Color warVictory = PALETTE.gain, warDefeat = PALETTE.loss;
    Color kickedInYearsColor = PALETTE.loss, kickedInYearsColor2 = PALETTE.misc;
    Color wondersCompleteBkgColor = Shade(PALETTE.gain), wondersConstructingBkgColor = Shade(PALETTE.lamp);
    Color posEffectColor = PALETTE.gain, negEffectColor = PALETTE.loss;

    // Music.
    Color musicianColor = musician, musicianColor2 = PALETTE.fame, focusColor = PALETTE.career;
    Color musicSkillColor = PALETTE.skills, featuredArtistColor = PALETTE.social, recordLabelColor = PALETTE.misc;
    Color albumColor = PALETTE.education, groupColor = PALETTE.hobby, groupMemberColor = PALETTE.diary;
    Color coverSongColor = PALETTE.career, performanceColor = PALETTE.fame;
    Color perfSuccessColor = PALETTE.gain, perfFailureColor = PALETTE.loss, awardsColor = PALETTE.achievement;
    Gradient musicianGradient = Sheen(musicianColor), goldCertGradient = Sheen(goldColor);
    Gradient platCertGradient = Sheen(silverColor), diamondCertGradient = Sheen(diamondColor);
    Gradient songGradient = Sheen(musicSkillColor), albumGradient = Sheen(albumColor);
    Gradient coversGradient = Sheen(coverSongColor), performancesGradient = Sheen(performanceColor);
    Gradient toursGradient = Sheen(PALETTE.misc), musicAwardGradient = Sheen(awardsColor);

    // Sports.
    Color sportsColor = PALETTE.hobby;
    Color offensivePrimary = PALETTE.misc, offensiveSecondary = Shade(offensivePrimary);
    Color defensivePrimary = PALETTE.education, defensiveSecondary = Shade(defensivePrimary);
    Color balancedPrimary = PALETTE.career, balancedSecondary = Shade(balancedPrimary);
    Color effortColor = PALETTE.skills, aggressionColor = PALETTE.misc;
    Color captainTagColor = PALETTE.lamp, benchTagColor = PALETTE.soft, mainRosterTagColor = PALETTE.career;
    Color basketballPrimary = PALETTE.misc, basketballSecondary = Shade(basketballPrimary);
    Color soccerPrimary = PALETTE.career, soccerSecondary = Shade(soccerPrimary);
    Color tennisPrimary = PALETTE.hobby, tennisSecondary = Shade(tennisPrimary);
    Color mmaPrimary = PALETTE.social, mmaSecondary = Shade(mmaPrimary);
    Color golfPrimary = PALETTE.skills, golfSecondary = Shade(golfPrimary);
    Color matchWinColor = PALETTE.gain, matchLoseColor = PALETTE.loss, matchTieColor = PALETTE.soft;
    Color recreationalLeagueColor = PALETTE.hobby, proLeagueColor = PALETTE.achievement;
    Color proLeagueBorderColor = PALETTE.lamp;
    Gradient basketballBigMatchGradient = Sheen(basketballPrimary), soccerBigMatchGradient = Sheen(soccerPrimary);
    Gradient nationalBigMatchGradient = Sheen(proLeagueColor);

    // Things to own.
    Color hauntedTagBkg = Shade(PALETTE.assets), hauntedTagText = PALETTE.assets;
    Color rarityRare = PALETTE.skills, rarityLegendary = PALETTE.lamp;
    Gradient rareGradient = Sheen(rarityRare), legendaryGradient = Sheen(rarityLegendary);

    // The "Reach" of "Reach age 18".
    Color preReqActionWord = PALETTE.skills;
};

// It never changes and needs no root, so any thread and any test may read it.
class ThemeManager {
public:
    // The opening tag alone.
    static std::string GetRichTextTag(Color color);

    const ThemeDataClass currentTheme;
    // "#RRGGBBAA"
    const std::string posGreenColorHex, negRedColorHex, neutBlackColorHex;

    static const ThemeManager* const instance;

private:
    ThemeManager();
    static const ThemeManager* TheOne();
};

// Inline, so that it is there before the static tables of every file that includes this one.
inline const ThemeManager* const ThemeManager::instance = TheOne();

inline const ThemeDataClass& Colors() { return ThemeManager::instance->currentTheme; }

struct ButtonThemePreset {
    Color bkgGradientBottom, bkgGradientTop, textColor, borderColor;
};

namespace UIUtils {

// NONE is painted like BLUE_BUTTON.
ButtonThemePreset GetButtonThemePreset(ButtonThemeType buttonThemeType);

// From red for a score of 0, over yellow, to green for 100.
Color LerpTextColor(double valueToLerpOn);
void LerpTextColor(ui::Field& label, double valueToLerpOn);

std::string StringDefaultTextColor(std::string_view text);

// "#RGB", "#RGBA", "#RRGGBB", "#RRGGBBAA" or a plain name such as "red". Anything else is white.
Color HexToColor(std::string_view hexString);

}  // namespace UIUtils
