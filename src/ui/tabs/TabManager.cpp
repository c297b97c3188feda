/*
 * Opens one tab's panel at a time in place of the diary, and keeps the side windows in step with
 * the life. SetTabs must come first, since it makes the diary's button and the rows that the rest
 * works on. A press goes through HandleTabClick, which lets InPlaceOf pick the row that holds the
 * window now, prepares its panel and passes it to Show. Show alone writes activePanel, and the
 * badges, the icons and IsOpen are worked out from that.
 */
#include "ui/tabs/TabManager.h"

#include "core/GameData.h"
#include "core/diary/EventLogText.h"
#include "online/FirebaseHelper.h"
#include "ui/AppScreen.h"
#include "ui/Haptics.h"
#include "ui/Palette.h"
#include "ui/home/HomeScreenManager.h"
#include "ui/tabs/GenericTabPanel.h"
#include "ui/tabs/SideTab.h"
#include "util/ZtUtils/Constants.h"
#include "util/ZtUtils/Enums.h"

#include <fmt/format.h>

namespace {

// Always the line icon, though "star" and "school" name emoji too.
std::string LineIcon(const std::string& icon) {
    // A name with a colon has its prefix already: "star" becomes "icon:star", while "icon:star"
    // and an empty name stay as they are.
    return icon.empty() || icon.find(':') != icon.npos ? icon : "icon:" + icon;
}

std::shared_ptr<SideTab> MakeSideTab(std::string label, std::string icon, Color accent, ui::Action onClick) {
    auto sideTab = std::make_shared<SideTab>();
    sideTab->tabBtn = std::move(label);
    sideTab->tabBtn.onClick = std::move(onClick);
    sideTab->icon = LineIcon(icon);
    sideTab->icon.SetColor(accent);
    return sideTab;
}

}  // namespace

void TabManager::SetTabs(std::vector<TabData> table) {
    homeButton = MakeSideTab("Diary", "book-open-page-variant", PALETTE.diary, [this] { OpenDiary(); });
    std::vector<ui::List::Entry> windows = {homeButton};
    tabs.clear();
    for (TabData& data : table) {
        if (data.standsInFor) {
            const Tab* own = FindTab(*data.standsInFor);
            if (!own) throw std::logic_error("A row that stands in for a tab comes after it.");
            // The Tab in braces is complete, with its share of the window, before push_back can
            // move the vector's storage. So own is still valid when it is read.
            tabs.push_back({std::move(data), own->sideTab, nullptr});
            continue;
        }
        // Captures the type and not a Tab pointer, because the vector is still growing. The row is
        // looked up again at each press. The label and the icon are copied here, before data is
        // moved away below.
        auto sideTab = MakeSideTab(data.label, data.icon, data.accent, [this, type = data.type] {
            IsOpen(type) ? OpenDiary() : HandleTabClick(*FindTab(type));
        });
        windows.emplace_back(sideTab);
        tabs.push_back({std::move(data), std::move(sideTab), nullptr});
    }
    HomeScreenManager::instance->sideTabs = std::move(windows);
    // Also clears an activePanel left from an earlier table. UpdateOpenTab dereferences what
    // FindTab gives for it, so it must name a row that exists.
    CloseAllPanels();
}

void TabManager::ToggleTab(PanelType panelType, int subTabIndex) {
    Tab* tab = FindTab(panelType);
    if (!tab) return;
    // A closed tab opens on the sub-tab and is updated as a whole. In an open one, only the
    // sub-tab's own update runs, and only if the selection changes.
    if (!IsOpen(panelType)) HandleTabClick(*tab, subTabIndex);
    else if (const auto panel = GetPanel<GenericTabPanel>(*activePanel)) panel->ToggleTab(subTabIndex);
}

void TabManager::CloseAllPanels() { Show(nullptr); }

bool TabManager::IsOpen(PanelType panelType) const {
    return std::ranges::any_of(tabs, [&](const Tab& tab) {
        return tab.data.type == activePanel && (tab.data.type == panelType || tab.data.standsInFor == panelType);
    });
}

void TabManager::UpdateOpenTab() {
    if (activePanel) FindTab(*activePanel)->data.updateTab();
}

void TabManager::ResetAllTabs() {
    for (Tab& tab : tabs) {
        tab.seenNews = 0;
        // Looks at tab.panel directly, as GetPanel would build every panel that hasn't been needed
        // yet.
        if (auto* panel = dynamic_cast<GenericTabPanel*>(tab.panel.get())) panel->Select(0);
    }
}

void TabManager::ShowLevel(PanelType panelType, int level, double progress) {
    if (Tab* tab = FindTab(panelType)) {
        tab->sideTab->levelText = std::to_string(level);
        tab->sideTab->levelSlider = progress;
        tab->sideTab->levelSlider.SetActive(true);
    }
}

void TabManager::UpdateBadges() {
    for (Tab& window : tabs) {
        if (window.data.standsInFor) continue;
        Tab& tab = InPlaceOf(window);
        const bool isAsked = tab.data.currentNews && tab.sideTab->tabBtn.IsInteractable();
        const int news = isAsked ? tab.data.currentNews() : 0;
        // With news at 3 and seenNews at 0, the badge shows. While the tab is open, seenNews
        // becomes 3 and the badge goes, until the number is, say, 5. A fall to 0 is stored too, so
        // a later 3 shows again. With keepsBadge, nothing but 0 is stored here.
        if (news == 0 || (!tab.data.keepsBadge && activePanel == tab.data.type)) tab.seenNews = news;
        if (news == tab.seenNews) tab.sideTab->notifBadge.HideBadge();
        else
            tab.sideTab->notifBadge.ShowBadge(tab.data.type == PanelType::CEO ? NotifBadgeType::CEO
                                                                              : NotifBadgeType::DEFAULT);
    }
}

void TabManager::PointToDiary() {
    if (activePanel) homeButton->notifBadge.ShowBadge();
}

void TabManager::ToggleSideTabButtons(bool toggle) {
    for (const Tab& tab : tabs) tab.sideTab->tabBtn.SetInteractable(toggle);
}

void TabManager::LevelLockTabs() {
    if (disableTabLevelLock || Life().isDead) return;
    for (const Tab& tab : tabs) {
        // Tabs without a minimum age are left as they are, and in jail the locks of
        // ToggleJailState stand.
        if (tab.data.minAge == 0 || Life().isJailed) continue;
        if (Life().age >= tab.data.minAge) tab.sideTab->tabBtn.SetInteractable(true);
        else tab.sideTab->tabBtn.SetInteractable(false, fmt::format("Age {}", tab.data.minAge));
    }
}

void TabManager::ToggleJailState(bool flag) {
    if (Life().isDead) return;
    for (const Tab& tab : tabs)
        if (!tab.data.standsInFor) tab.sideTab->tabBtn.SetInteractable(!flag || tab.data.isOpenInJail);
    // Must follow the loop, which has just unlocked every window regardless of age. At age 10, a
    // tab with a minAge of 18 is locked again here.
    if (!flag) LevelLockTabs();
}

void TabManager::HandleDisplayTier2Tab() {
    for (Tab& tab : tabs) {
        if (tab.data.standsInFor) continue;
        const TabData& shown = InPlaceOf(tab).data;
        tab.sideTab->icon = shown.currentIcon ? shown.currentIcon() : LineIcon(shown.icon);
        tab.sideTab->bannerText = shown.currentBanner ? shown.currentBanner() : "";
        if (IsOpen(tab.data.type) && activePanel != shown.type) HandleTabClick(tab);
    }
}

TabManager::Tab& TabManager::InPlaceOf(Tab& tab) {
    // Each row with standsInFor needs an isInPlace, since calling an empty std::function throws.
    for (Tab& other : tabs)
        if (other.data.standsInFor == tab.data.type && other.data.isInPlace()) return other;
    return tab;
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

void TabManager::OpenDiary() {
    CloseAllPanels();
    // This is what sets a return by the player apart from CloseAllPanels, which says nothing.
    if (HasLife() && !Life().newEventLog.empty())
        AppScreen::instance->Announce(EventLogText::TextOf(Life().newEventLog.back()));
}

void TabManager::HandleTabClick(Tab& pressed, std::optional<int> subTabIndex) {
    Tab& tab = InPlaceOf(pressed);
    FirebaseHelper::LogEvent(fmt::format("tab_click_{}", ZtUtils::EnumName(tab.data.type)));
    Haptics::Tap();
    // GetPanel builds the panel if need be, even one that is no GenericTabPanel. Show relies on
    // that when it hands over shown->panel.
    if (const auto panel = GetPanel<GenericTabPanel>(tab.data.type)) {
        if (tab.data.opensOnFirstSubTab) panel->Select(0);
        // Comes second, so that a requested sub-tab beats the first one. Select is enough, because
        // updateTab follows.
        if (subTabIndex) panel->Select(*subTabIndex);
    }
    // Read before the tab becomes the active one, after which UpdateBadges may hide the badge.
    const bool isCalled = tab.sideTab->notifBadge.IsActive();
    Show(&tab);
    tab.data.updateTab();
    if (isCalled) tab.data.showNews();
}

void TabManager::Show(const Tab* shown) {
    activePanel = shown ? std::optional(shown->data.type) : std::nullopt;
    homeButton->ToggleOverlay(!shown);
    for (const Tab& tab : tabs) tab.sideTab->ToggleOverlay(shown && tab.sideTab == shown->sideTab);

    HomeScreenManager& home = *HomeScreenManager::instance;
    home.eventLog.SetActive(!shown);
    home.activePanel.SetActive(shown);
    if (!shown) return homeButton->notifBadge.HideBadge();
    home.activePanel.SetColor(shown->data.accent);
    home.activePanel = shown->panel;
}
