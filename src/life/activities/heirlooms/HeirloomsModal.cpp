#include "life/activities/heirlooms/HeirloomsModal.h"

#include "core/texts/Figures.h"
#include "life/activities/heirlooms/HeirloomShop.h"
#include "life/activities/misc/MiscManager.h"
#include "ui/modal/ModalManager.h"

void HeirloomListObj::UpdateObj(const Heirloom& heirloom) {
    const bool isOwned = !heirloom.buyerName.empty();
    icon = heirloom.img;
    nameText = heirloom.name;
    descText = heirloom.desc;
    provenanceText = isOwned ? HeirloomShop::GetProvenance(heirloom) : "";
    provenanceText.SetActive(isOwned);
    costText = PriceTag(heirloom.price);
    costText.SetActive(!isOwned);
    buyBtn.SetActive(!isOwned);
}

HeirloomsModal::HeirloomsModal() {
    titleText = "Pawn Shop";
    pages.onEnter = [this] { ShowPage(); };
    ShowPage();
}

void HeirloomsModal::UpdateHeirloomShop() {
    cashDisplayText = ZtUtils::MoneyBalanceFormat(Life().money);
    soldOutText = HeirloomShop::KeepsSomeForTheFamous()
                      ? "Sold out, but for the locked cabinet. That one opens for the famous."
                      : "Sold out. Your family has it all.";
    ownedItems.Show<HeirloomListObj>(Life().ownedHeirlooms);
    shopItems.Show<HeirloomListObj>(HeirloomShop::GetShopItemData(), [this](HeirloomListObj& row, auto heirloom) {
        row.buyBtn.onClick = [this, heirloom] { Buy(*heirloom); };
    });
}

Task<> HeirloomsModal::Buy(Heirloom heirloom) {
    const ModalPtr keptAlive = shared_from_this();
    if (co_await HeirloomShop::BuyHeirloom(std::move(heirloom)) && IsOpen()) UpdateHeirloomShop();
}

void HeirloomsModal::ShowPage() {
    shopItems.SetActive(pages.Get() == SHOP);
    ownedItems.SetActive(pages.Get() == OWNED);
}

void MiscManager::ShowHeirloom() {
    ModalManager& modals = *ModalManager::instance;
    if (!modals.Find<HeirloomsModal>()) modals.Open<HeirloomsModal>(Turn::AT_ONCE)->UpdateHeirloomShop();
}
