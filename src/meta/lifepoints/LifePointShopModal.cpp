/*
 * Fills the shop's window from the item table and the account. A row offers to buy what is
 * missing, and to use or switch what is owned. Its buttons don't touch the account here: they hand
 * over to LifePointsManager, which asks first and then writes. UpdateShop draws the balance and
 * the rows of the chosen tab anew, so a row shows what the account says and not what was pressed.
 */
#include "meta/lifepoints/LifePointShopModal.h"

#include "core/SecureGameData.h"
#include "meta/ads/AdsHelper.h"
#include "meta/lifepoints/LifePointsManager.h"
#include "meta/lifepoints/LpUtils.h"
#include "meta/tutorial/FTUEManager.h"
#include "progression/ProgressionUtils.h"
#include "ui/modal/ModalManager.h"
#include "util/ZtUtils/Formats.h"

#include <fmt/format.h>
#include <algorithm>

namespace {

LifePointsManager& Points() { return *LifePointsManager::instance; }

// Nothing is sold for a career that can't be played.
bool HasUse(const LPItem& item) {
    // Amateurs scout their opponents too.
    if (item.type == LPItemType::BASKETBALL_LEAGUE_INTEL || item.type == LPItemType::SOCCER_LEAGUE_INTEL) return true;
    // An item for no career passes at once; the Webcam needs TUBER to be available.
    return item.relatedT2 == Tier2Type::NONE || ProgressionUtils::IsAvailable(item.relatedT2);
}

// By career. The records are the table's own, so that the list knows them again.
std::vector<std::shared_ptr<const LPItem>> ItemsOnSale(bool arePathItems) {
    std::vector<std::shared_ptr<const LPItem>> items;
    // The shared_ptr has no owner behind it: it points at the table's record and never deletes it.
    for (const LPItem& item : LpUtils::GetShopItems())
        if (HasUse(item) && item.isPathItem == arePathItems) items.emplace_back(std::shared_ptr<void>(), &item);
    // Stable, so that items of one career stay in the table's order.
    std::ranges::stable_sort(items, {}, &LPItem::relatedT2);
    return items;
}

}  // namespace

void ShopItemListObj::UpdateObj(const LPItem& item) {
    const LPItemType type = item.type;
    const bool isGeneral = item.relatedT2 == Tier2Type::NONE, isOwned = LpUtils::HasItem(type);
    icon = item.iconPath;
    titleText = item.name;
    descText = item.description;
    relatedT2Text = isGeneral ? "General" : ProgressionUtils::GetT2DisplayString(item.relatedT2);
    relatedT2Icon = isGeneral ? "" : ProgressionUtils::GetT2Icon(item.relatedT2);

    buyCostText = std::to_string(item.lpCost);
    buyCostText.SetActive(!isOwned);
    buyBtn.SetActive(!isOwned);
    freeBtn.SetActive(Points().IsItemFree(type));
    buyBtn.onClick = freeBtn.onClick = [type] { Points().BuyItem(type); };

    ownedText.SetActive(isOwned);
    useBtn.SetActive(isOwned && item.isPathItem);
    useBtn.onClick = [career = item.relatedT2] {
        Points().CloseShop();
        ProgressionUtils::OnT2ButtonPressed(career);
    };
    useToggle.SetActive(isOwned && item.canToggle);
    useToggle = LpUtils::IsItemOn(type);
    // Get() is read when the switch is used, so it is the state that is asked for. On a refusal
    // UpdateLpDisplay has the open shop draw its rows again, and the switch goes back to what the
    // account holds.
    useToggle.onEnter = [this, type] {
        Points().ToggleItem(type, useToggle.Get(), [] { Points().UpdateLpDisplay(); });
    };
    // Both lines read the toggle, so they come after it has been set.
    toggleText.SetActive(useToggle.IsActive());
    toggleText = useToggle.Get() ? "Active" : "Inactive";
}

LifePointShopModal::LifePointShopModal() {
    titleText = "Brindle Shop";
    rewardText = fmt::format("+{} LP", AdsHelper::REWARDED_VIDEO_LP);
    lpBaitBtn.onClick = [] { AdsHelper::instance->RequestRewardVideo(AdsHelper::Reward::LP); };
    helpBannerBtn.onClick = [] {
        ModalManager::instance->CreateHelpModal(HelpModalType::LIFE_POINTS, [] {
            FTUEManager::instance->ShowFTUEScreen(FTUEScreenType::LP_SHOP_PATH_ITEM);
        });
    };
    tabButtons.onEnter = [this] { UpdateShop(); };
}

void LifePointShopModal::UpdateShop() {
    lpDisplayText = ZtUtils::NumbersWithCommas(Account().lifePoints);
    itemsList.Show<ShopItemListObj>(ItemsOnSale(tabButtons.Get() == LifePointsManager::PATH_ITEMS_TAB));
}
