// The pawn shop: what is for sale, and what the family owns.
#pragma once
#include "ui/modal/BaseModal.h"

struct Heirloom;

struct HeirloomListObj : ui::Screen {
    ui::Picture icon;
    ui::Text nameText, descText;
    ui::Text provenanceText;  // Of one that is owned. The others have a price and a button.
    ui::Text costText;
    ui::Button buyBtn{"Buy"};
    SCREEN(HeirloomListObj, icon, nameText, descText, provenanceText, costText, buyBtn)

    void UpdateObj(const Heirloom& heirloom);
};

struct HeirloomsModal : BaseModal {
    enum Page { SHOP, OWNED };

    HeirloomsModal();

    ui::Text cashDisplayText, soldOutText;
    ui::Choice pages{{{"Shop"}, {"Owned"}}};
    ui::List shopItems, ownedItems;
    SCREEN(HeirloomsModal, cashDisplayText, soldOutText, pages, shopItems, ownedItems)

    // Draws new prices.
    void UpdateHeirloomShop();

private:
    Task<> Buy(Heirloom heirloom);
    void ShowPage();
};
