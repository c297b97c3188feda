// The way around a life: the diary, or the panel of one area in its place. Which tabs there are is app/TabTable.cpp's
// to say. Whatever is asked of a tab that has no row there does nothing.
#pragma once
#include "engine/Screen.h"
#include "ui/tabs/PanelType.h"
#include "util/BnSingletonManager.h"

struct SideTab;

struct TabData {
    PanelType type = PanelType::MISC;
    std::string label, icon;
    Color accent;
    // Asked once, when the panel is first needed.
    std::function<std::shared_ptr<ui::Screen>()> panel;
    // Shows the life as it is now in the panel, each time that it opens.
    ui::Action updateTab;
    int minAge = 0;
    bool opensOnFirstSubTab = false;  // Else on the one that it was left on.
    bool isOpenInJail = false;
    // For an icon that changes with the life. HandleDisplayTier2Tab asks for it.
    std::function<std::string()> currentIcon;
    // Likewise for a short warning in place of its label: "2 YRS". Empty for none.
    std::function<std::string()> currentBanner;
    // Asked each frame for what its badge is about, as a number, 0 for nothing. A look at the tab settles it until the
    // number changes. A locked tab has no badge.
    std::function<int()> currentNews;
    bool keepsBadge = false;  // No look settles it.
    ui::Action showNews;      // After updateTab, when its badge has led the player here.

    // A row may have no window of its own, but take that of another while the life asks for it: jail and the special
    // careers stand in for the Career tab. Of several that are in place, the first in the table holds.
    std::optional<PanelType> standsInFor;
    std::function<bool()> isInPlace;
};

class TabManager : public BnSingletonManager<TabManager> {
public:
    // The diary's tab stands first, and these follow in their order.
    void SetTabs(std::vector<TabData> table);

    // Opening and closing

    void ToggleTab(PanelType panelType, int subTabIndex = 0);
    // Back to the diary.
    void CloseAllPanels();
    // The panel that is open shows the life as it is now.
    void UpdateOpenTab();
    // Every panel will open on its first sub-tab, and no news has been looked at.
    void ResetAllTabs();
    // Itself, or a row that stands in for it.
    bool IsOpen(PanelType panelType) const;
    // Null for a tab that isn't there, or whose panel is no T.
    template <class T> std::shared_ptr<T> GetPanel(PanelType type) {
        return std::dynamic_pointer_cast<T>(PanelOf(type));
    }

    // What the windows show

    // The diary has news that can't be seen behind the open tab.
    void PointToDiary();
    void UpdateBadges();
    // The level that the player has in the area, and the way to the next in percent.
    void ShowLevel(PanelType panelType, int level, double progress);

    // Locks

    // Makes every tab but the diary's usable, or none.
    void ToggleSideTabButtons(bool toggle);
    // Locks and unlocks the tabs that ask for an age.
    void LevelLockTabs();
    // The locks of a prisoner or of somebody free. The dead keep theirs.
    void ToggleJailState(bool flag);

    // Gives each window the icon of what it would open now. If it is open on something else, it changes over.
    void HandleDisplayTier2Tab();

    bool disableTabLevelLock = false;

private:
    struct Tab {
        TabData data;
        std::shared_ptr<SideTab> sideTab;  // Shared with the rows that stand in for it.
        std::shared_ptr<ui::Screen> panel;
        int seenNews = 0;
    };

    Tab* FindTab(PanelType type);
    // The row that stands in for it, or else itself.
    Tab& InPlaceOf(Tab& tab);
    std::shared_ptr<ui::Screen> PanelOf(PanelType type);
    // As the player does, who hears this year's page.
    void OpenDiary();
    // Without a sub-tab, the tab decides.
    void HandleTabClick(Tab& tab, std::optional<int> subTabIndex = {});
    void Show(const Tab* tab);

    std::vector<Tab> tabs;
    std::shared_ptr<SideTab> homeButton;
    std::optional<PanelType> activePanel;
};
