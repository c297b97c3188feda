// How much of the treasury goes into new land, and what the nation would be with it.
#pragma once
#include "ui/modal/BaseModal.h"

struct ExpandLandModal : BaseModal {
    void Init();

    ui::Slider slider, landExpBar;
    ui::Text sliderText, purchasedLandText, pricePerKmText, maxPopulationText;
    ui::Text countrySizeText, nextLevelSizeText, nextSizeText;
    ui::Button expandBtn{"Expand"}, cancelBtn{"Cancel"};
    SCREEN(ExpandLandModal, slider, landExpBar, sliderText, purchasedLandText, pricePerKmText, maxPopulationText,
           countrySizeText, nextLevelSizeText, nextSizeText, expandBtn, cancelBtn)

    double investment = 0;

private:
    void ShowPurchase();
};
