// The base of a panel that has sub-tabs. Only the selected one is shown, and only that one is brought up to date.
//
//   Configure({{"Family", [this] { UpdateFamily(); }, &familyPage}, {"Pets", [this] { UpdatePets(); }, &pets}});
//   TabbedPanel { Look { field: v.familyPage; anchors.fill: parent }  Rows { field: v.pets; anchors.fill: parent } }
#pragma once
#include "engine/Screen.h"

// One sub-tab.
struct PanelTabHelper {
    std::string text;
    ui::Action onUpdate;
    ui::Field* panel = nullptr;  // Active while its sub-tab is selected. Several sub-tabs may share one.
    bool isEnabled = true;
    bool hasNews = false;
};

struct GenericTabPanel : ui::Screen {
    static constexpr double SPINNER_DELAY = 0.35;

    ui::Choice tabButtons;
    ui::Text loadingSpinner{"Loading..."};
    SCREEN_FIELDS(tabButtons, loadingSpinner)

    GenericTabPanel();

    void Configure(std::vector<PanelTabHelper> subTabs);
    // Runs that sub-tab's update, or the selected one's when there is no such sub-tab.
    virtual void UpdateTab(int tabIndex = -1);
    // As if the player had pressed it: it is updated, unless it was selected already.
    void ToggleTab(int index);
    // The same without the update. False when nothing changed.
    bool Select(int index);
    // A disabled sub-tab has no button. The others keep their indexes.
    void SetTabEnabled(int index, bool enable);
    // A dot on its button.
    void SetTabNews(int index, bool hasNews);
    // A load that ends within the delay never shows the spinner.
    void ToggleSpinner(bool flag, bool skipDelay = false, double delay = SPINNER_DELAY);

    int selectedIndex = 0;
    bool disableSpinnerDelay = false;

private:
    bool Has(int index) const { return index >= 0 && index < int(tabButtonList.size()); }
    std::vector<int> EnabledIndexes() const;
    void ShowSelection();

    std::vector<PanelTabHelper> tabButtonList;
    std::shared_ptr<void> spinnerTimer;
};
