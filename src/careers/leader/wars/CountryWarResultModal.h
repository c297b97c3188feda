// How the player's war ended, and what changed hands.
#pragma once
#include "ui/modal/BaseModal.h"

struct CountryWarResultModal : BaseModal {
    CountryWarResultModal() {
        // With closeBtn hidden, the player leaves through confirmBtn, which answers 0. The result
        // can't be waved away by the usual button.
        closeBtn.SetActive(false);
        AnswerWith(confirmBtn, 0);
    }

    ui::Text bannerText, landChangeText, treasuryChangeText, goodsChangeText, happinessChnageText;
    ui::Button confirmBtn{"Okay"};
    SCREEN(CountryWarResultModal, bannerText, landChangeText, treasuryChangeText, goodsChangeText, happinessChnageText,
           confirmBtn)
};
