#include "ui/tabs/TabManager.h"

#include "core/GameData.h"
#include "engine/Device.h"
#include "online/FirebaseHelper.h"
#include "ui/Palette.h"
#include "ui/home/HomeScreenManager.h"
#include "ui/tabs/GenericTabPanel.h"
#include "ui/tabs/SideTab.h"
#include "util/EnumName.h"
#include "util/ZtUtils/Constants.h"

#include <fmt/format.h>

namespace {

std::shared_ptr<SideTab> MakeSideTab(std::string label, std::string icon, Color accent, ui::Action onClick) {
    auto sideTab = std::make_shared<SideTab>();
    sideTab->tabBtn = std::move(label);
    sideTab->tabBtn.onClick = std::move(onClick);
    // Always the line icon, though "star" and "school" name emoji too.
    sideTab->icon = icon.empty() || icon.find(':') != icon.npos ? icon : "icon:" + icon;
    sideTab->icon.SetColor(accent);
    return sideTab;
}

}  // namespace

void TabManager::SetTabs(std::vector<TabData> table) {
    homeButton = MakeSideTab("Diary", "book-open-page-variant", PALETTE.diary, [this] { CloseAllPanels(); });
    std::vector<ui::List::Entry> windows = {homeButton};
    tabs.clear();
    for (TabData& data : table) {
        auto sideTab = MakeSideTab(data.label, data.icon, data.accent, [this, type = data.type] {
            IsOpen(type) ? CloseAllPanels() : HandleTabClick(*FindTab(type));
        });
        windows.emplace_back(sideTab);
        tabs.push_back({std::move(data), std::move(sideTab), nullptr});
    }
    HomeScreenManager::instance->sideTabs = std::move(windows);
    CloseAllPanels();
}

void TabManager::ToggleTab(PanelType panelType, int subTabIndex) {
    Tab* tab = FindTab(panelType);
    if (!tab) return;
    if (!IsOpen(panelType)) HandleTabClick(*tab, subTabIndex);
    else if (const auto panel = GetPanel<GenericTabPanel>(panelType)) panel->ToggleTab(subTabIndex);
}

void TabManager::CloseAllPanels() { Show(nullptr); }

void TabManager::UpdateOpenTab() {
    if (activePanel) FindTab(*activePanel)->data.updateTab();
}

void TabManager::ResetAllTabs() {
    for (const Tab& tab : tabs)
        if (auto* panel = dynamic_cast<GenericTabPanel*>(tab.panel.get())) panel->Select(0);
}

void TabManager::ShowLevel(PanelType panelType, int level, double progress) {
    if (Tab* tab = FindTab(panelType)) {
        tab->sideTab->levelText = std::to_string(level);
        tab->sideTab->levelSlider = progress;
    }
}

void TabManager::ShowAlertBadge(PanelType panelType) {
    const bool isCompany = panelType == PanelType::CAREER && HasLife() && Life().currentTier2 == Tier2Type::CEO;
    // The tab that is open needs no pointing to.
    if (Tab* tab = FindTab(panelType); tab && (tab->data.keepsBadge || !IsOpen(panelType)))
        tab->sideTab->notifBadge.ShowBadge(isCompany ? NotifBadgeType::CEO : NotifBadgeType::DEFAULT);
}

void TabManager::HideAlertBadge(PanelType panelType) {
    if (Tab* tab = FindTab(panelType)) tab->sideTab->notifBadge.HideBadge();
}

void TabManager::HideAllAlertBadges() {
    for (const Tab& tab : tabs) tab.sideTab->notifBadge.HideBadge();
}

void TabManager::ToggleSideTabButtons(bool toggle) {
    for (const Tab& tab : tabs) tab.sideTab->tabBtn.SetInteractable(toggle);
}

void TabManager::LevelLockTabs() {
    if (disableTabLevelLock || Life().isDead) return;
    for (const Tab& tab : tabs) {
        if (tab.data.minAge == 0 || (Life().isJailed && !tab.data.isOpenInJail)) continue;
        if (Life().age >= tab.data.minAge) tab.sideTab->tabBtn.SetInteractable(true);
        else tab.sideTab->tabBtn.SetInteractable(false, fmt::format("Age {}", tab.data.minAge));
    }
}

void TabManager::ToggleJailState(bool flag) {
    if (Life().isDead) return;
    for (const Tab& tab : tabs) tab.sideTab->tabBtn.SetInteractable(!flag || tab.data.isOpenInJail);
    if (!flag) LevelLockTabs();
}

TabManager::Tab* TabManager::FindTab(PanelType type) {
    const auto found = std::ranges::find(tabs, type, [](const Tab& tab) { return tab.data.type; });
    return found == tabs.end() ? nullptr : &*found;
}

std::shared_ptr<ui::Screen> TabManager::PanelOf(PanelType type) {
    Tab* tab = FindTab(type);
    if (!tab) return nullptr;
    if (!tab->panel) tab->panel = tab->data.panel();
    return tab->panel;
}

void TabManager::HandleTabClick(Tab& tab, std::optional<int> subTabIndex) {
    FirebaseHelper::LogEvent(fmt::format("tab_click_{}", EnumName(tab.data.type)));
    if (ZtUtils::IsPrefOn(ZtUtils::PREF_VIBRATIONS)) engine::device->Vibrate();
    // With jail: the career tab opens the jail's panel.
    // With special careers: the career tab opens that career's panel, or its own for a career that has none.
    if (const auto panel = GetPanel<GenericTabPanel>(tab.data.type)) {
        if (tab.data.opensOnFirstSubTab) panel->Select(0);
        if (subTabIndex) panel->Select(*subTabIndex);
    }
    Show(&tab);
    if (!tab.data.keepsBadge) tab.sideTab->notifBadge.HideBadge();
    tab.data.updateTab();
}

void TabManager::Show(const Tab* shown) {
    activePanel = shown ? std::optional(shown->data.type) : std::nullopt;
    homeButton->ToggleOverlay(!shown);
    for (const Tab& tab : tabs) tab.sideTab->ToggleOverlay(&tab == shown);

    HomeScreenManager& home = *HomeScreenManager::instance;
    home.eventLog.SetActive(!shown);
    home.activePanel.SetActive(shown);
    if (!shown) return;
    home.activePanel.SetColor(shown->data.accent);
    home.activePanel = shown->panel;
}
