#include "life/assets/AssetManager.h"

#include "core/EventsManager.h"
#include "core/GameData.h"
#include "life/assets/AssetsPanel.h"
#include "life/assets/HomeManager.h"
#include "life/assets/residence/Moving.h"
#include "ui/tabs/TabManager.h"

void AssetManager::Advance() {
    const std::function<void()> steps[] = {
        [this] { HandleExpenses(); },
        [this] { AdvanceVehicles(); },
        [] { HomeManager::instance->Advance(); },
        [this] { market.BeginYear(); },
        HandleDebt,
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
    HomeManager::instance->Reset();
}

void AssetManager::ComeOfAge() { EventsManager::ComeOfAge("buy assets and manage my own finances", "asset_icon"); }

int AssetManager::GetNews() { return Homes::GetYearsOfNotice() > 0 || Life().age == MIN_ASSETS_AGE ? Life().age : 0; }
