// Where the points are shown, and the way into the shop.
#include "core/SecureGameData.h"
#include "meta/lifepoints/LifePointShopModal.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "ui/home/HomeScreenManager.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils/Formats.h"

void LifePointsManager::OnAwake() {
    // Made once and kept, so that the chosen tab survives closing.
    shopModal = std::make_shared<LifePointShopModal>();
    HomeScreenManager::instance->Offer(&HomeScreenManager::lpShopBtn, [this] { ShowShop(); });
}

void LifePointsManager::UpdateLpDisplay() {
    HomeScreenManager::instance->lpTopDisp = ZtUtils::NumbersWithCommas(Account().lifePoints);
    // A closed shop is left as it is; ShowShop fills it anew before it opens.
    if (shopModal->IsOpen()) shopModal->UpdateShop();
}

void LifePointsManager::ShowShop(int tabIndex) {
    // Only 0 and 1 move the tab; the default of -1 fits neither.
    if (tabIndex == PATH_ITEMS_TAB || tabIndex == SUPPORT_ITEMS_TAB) shopModal->tabButtons = tabIndex;
    shopModal->UpdateShop();
    ModalManager::instance->Show(shopModal, Turn::AT_ONCE);
}

void LifePointsManager::CloseShop() { shopModal->Close(); }
