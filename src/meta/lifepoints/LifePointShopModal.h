// The shop, where life points buy what stays with the account: the keys to the careers, and help for every life.
#pragma once
#include "ui/modal/BaseModal.h"

struct LPItem;

struct ShopItemListObj : ui::Screen {
    ui::Picture icon, relatedT2Icon, lpIcon{"lp_icon"};
    ui::Text titleText, descText, relatedT2Text, buyCostText;
    ui::Button buyBtn{"Buy"}, freeBtn{"Free"}, useBtn{"Use"};
    ui::Toggle useToggle;
    ui::Text toggleText;
    ui::Text ownedText{"Owned"};  // There when it is.
    SCREEN(ShopItemListObj, icon, relatedT2Icon, lpIcon, titleText, descText, relatedT2Text, buyCostText, buyBtn,
           freeBtn, useBtn, useToggle, toggleText, ownedText)

    void UpdateObj(const LPItem& item);
};

struct LifePointShopModal : BaseModal {
    ui::Text lpDisplayText, rewardText;
    ui::Button lpBaitBtn{"Watch Ad"}, helpBannerBtn{"About life points"};
    ui::Choice tabButtons{{{"Special Career Items", ""}, {"Support Items", ""}}};
    ui::List itemsList;
    SCREEN(LifePointShopModal, lpDisplayText, rewardText, lpBaitBtn, helpBannerBtn, tabButtons, itemsList)

    LifePointShopModal();
    void UpdateShop();
};
