// How the player's nation stands, and the way to all that is done at home.
#pragma once
#include "engine/Screen.h"

struct CountryPage : ui::Screen {
    CountryPage();

    ui::Text nameText, rankText, treasuryText, treasuryGainsText, populationText, tradeGoodsText, goodsYearGainText;
    ui::Text happinessText, happinessYearGainText;
    ui::Picture happinessMeterIcon;
    ui::Slider happinessMeter;
    ui::Text unrestObj, kickedInYearsText;
    ui::Button leaderSettingsBtn{"Settings"}, warStatusBtn{"At War"}, actionBtn{"Actions"};
    ui::Button withdrawFromTreasuryBtn{"Withdraw"}, autoWithdrawBtn{"Auto Treasury"};

    ui::Text unitsText, millitaryYearGainText, availableMilitaryUnitsText, militaryUpkeepText;
    ui::Text nukeCountText, nukeProgressText;
    ui::Slider nukeProgressSlider;
    ui::Button nukeBuildBtn, nukeLaunchBtn{"Launch"};

    ui::Text sizeText, landText, maxPopulationText;
    ui::Slider landExpBar;
    ui::Button expandLandBtn{"Expand Land"};

    ui::Picture govStyleDispIcon;
    ui::Text govtStyleNameText;
    ui::Button changeGovtStyleBtn{"Change Government"}, showBuffsBtn{"Its effects"};

    SCREEN(CountryPage, nameText, rankText, treasuryText, treasuryGainsText, populationText, tradeGoodsText,
           goodsYearGainText, happinessText, happinessYearGainText, happinessMeterIcon, happinessMeter, unrestObj,
           kickedInYearsText, leaderSettingsBtn, warStatusBtn, actionBtn, withdrawFromTreasuryBtn, autoWithdrawBtn,
           unitsText, millitaryYearGainText, availableMilitaryUnitsText, militaryUpkeepText, nukeCountText,
           nukeProgressText, nukeProgressSlider, nukeBuildBtn, nukeLaunchBtn, sizeText, landText, maxPopulationText,
           landExpBar, expandLandBtn, govStyleDispIcon, govtStyleNameText, changeGovtStyleBtn, showBuffsBtn)

    void Update();

private:
    void UpdateMood();
    void UpdateMilitary();
    void UpdateLand();
    void UpdateGovtStyleDisplay();
};
