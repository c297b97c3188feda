#include "life/assets/AssetManager.h"

#include "core/EventsManager.h"
#include "core/GameData.h"
#include "life/assets/AssetsPanel.h"
#include "life/assets/residence/ResidenceData.h"
#include "life/people/SocialUtils.h"
#include "ui/tabs/TabManager.h"

namespace {

constexpr int YEARS_OF_NOTICE = 3;

}  // namespace

void AssetManager::Advance() {
    const std::function<void()> steps[] = {
        [this] { HandleExpenses(); }, [this] { AdvanceVehicles(); },
        // With homes: the parents' warning and moving out, homelessness, housing need, haunting, inheritance.

        [this] { market.BeginYear(); },
        // With homes: new houses on offer, and the party limits.

        HandleDebt, HandleAssetNotifBadge,
        // With homes: ignoreHomelessThisYear is cleared.
    };
    for (const auto& step : steps) {
        if (Life().isDead) return;
        step();
    }
    Life().netWorth = ledger.CalculateWealth(Life());
}

void AssetManager::UpdateTab() {
    if (TabManager::instance->IsOpen(PanelType::ASSETS))
        TabManager::instance->GetPanel<AssetsPanel>(PanelType::ASSETS)->UpdateTab();
}

void AssetManager::Reset() {
    market = {};
    // With homes: the houses on offer, and the first residence.
    HandleAssetNotifBadge();
}

void AssetManager::ComeOfAge() { EventsManager::ComeOfAge("buy assets and manage my own finances", "asset_icon"); }

void AssetManager::HandleAssetNotifBadge() {
    const GameData& life = Life();
    const bool livesWithParents = life.residenceData && life.residenceData->residenceType == ResidenceType::PARENTS;
    const bool mustLeaveSoon = livesWithParents && life.age >= SocialUtils::MOVE_OUT_AGE - YEARS_OF_NOTICE;
    if (mustLeaveSoon || life.age == MIN_ASSETS_AGE) TabManager::instance->ShowAlertBadge(PanelType::ASSETS);
    else TabManager::instance->HideAlertBadge(PanelType::ASSETS);
}
