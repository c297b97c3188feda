// How many goods to sell to a nation, and for how much.
#pragma once
#include "ui/modal/BaseModal.h"

struct Country;

struct CountryTradeModal : BaseModal {
    // Call it before waiting for the answer. It shows both nations' figures as they are at that
    // moment and connects slider and buttons. The slider keeps goodsSold current, which the caller
    // reads after a sale.
    void Init(const Country& seller, const Country& buyer, double buyingPrice);

    ui::Text ownCountryText, targetCountryText, buyingPriceText, goodsValueText, totalPriceText;
    ui::Text ownGoodsText, targetTreasuryText;
    ui::Slider goodsSlider;
    ui::Button sellBtn{"Sell"}, cancelBtn{"Cancel"};
    SCREEN(CountryTradeModal, ownCountryText, targetCountryText, buyingPriceText, goodsValueText, totalPriceText,
           ownGoodsText, targetTreasuryText, goodsSlider, sellBtn, cancelBtn)

    double goodsSold = 0;
};
