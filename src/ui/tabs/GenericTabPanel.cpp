/*
 * Keeps a row of buttons and a set of panels in step with one list of sub-tabs and the index of
 * the selected one. Changes to either end in ShowSelection, which rebuilds the buttons and
 * switches the panels. Indexes count the whole list, disabled sub-tabs included, while buttons
 * count the enabled ones alone.
 */
#include "ui/tabs/GenericTabPanel.h"

#include "engine/Loop.h"

GenericTabPanel::GenericTabPanel() {
    loadingSpinner.SetActive(false);
    // Turns a button's position into an index: with sub-tab 1 of 0, 1 and 2 disabled, button 1
    // gives index 2.
    tabButtons.onEnter = [this] { ToggleTab(EnabledIndexes().at(tabButtons.Get())); };
}

void GenericTabPanel::Configure(std::vector<PanelTabHelper> subTabs) {
    tabButtonList = std::move(subTabs);
    if (!Has(selectedIndex)) selectedIndex = 0;
    ShowSelection();
}

void GenericTabPanel::UpdateTab(int tabIndex) {
    if (!Has(tabIndex)) tabIndex = selectedIndex;
    if (Has(tabIndex)) tabButtonList[tabIndex].onUpdate();
}

void GenericTabPanel::ToggleTab(int index) {
    if (Select(index)) tabButtonList[index].onUpdate();
}

bool GenericTabPanel::Select(int index) {
    if (!Has(index) || !tabButtonList[index].isEnabled || index == selectedIndex) return false;
    selectedIndex = index;
    ShowSelection();
    return true;
}

void GenericTabPanel::SetTabEnabled(int index, bool enable) {
    if (!Has(index)) return;
    tabButtonList[index].isEnabled = enable;
    ShowSelection();
    const std::vector<int> enabled = EnabledIndexes();
    // If the selected sub-tab was disabled, the first enabled one takes over, with its update.
    // With none left, the selection stays and no panel is shown.
    if (!tabButtonList[selectedIndex].isEnabled && !enabled.empty()) ToggleTab(enabled.front());
}

void GenericTabPanel::SetTabNews(int index, bool hasNews) {
    if (Has(index) && std::exchange(tabButtonList[index].hasNews, hasNews) != hasNews) ShowSelection();
}

void GenericTabPanel::ToggleSpinner(bool flag, bool skipDelay, double delay) {
    spinnerTimer = nullptr;
    if (!flag || skipDelay || disableSpinnerDelay) loadingSpinner.SetActive(flag);
    else spinnerTimer = engine::After(delay, [this] { loadingSpinner.SetActive(true); });
}

std::vector<int> GenericTabPanel::EnabledIndexes() const {
    std::vector<int> indexes;
    for (int i = 0; Has(i); i++)
        if (tabButtonList[i].isEnabled) indexes.push_back(i);
    return indexes;
}

void GenericTabPanel::ShowSelection() {
    std::vector<ui::Option> buttons;
    int selectedButton = -1;
    for (const int index : EnabledIndexes()) {
        if (index == selectedIndex) selectedButton = int(buttons.size());
        buttons.push_back({tabButtonList[index].text, tabButtonList[index].hasNews ? "icon:newspaper" : ""});
    }
    tabButtons.Offer(std::move(buttons));
    tabButtons = selectedButton;

    // Panels are compared, not indexes. Otherwise a later sub-tab that shares the selected one's
    // panel would switch it off again.
    const ui::Field* shown = selectedButton < 0 ? nullptr : tabButtonList[selectedIndex].panel;
    for (const PanelTabHelper& subTab : tabButtonList)
        if (subTab.panel) subTab.panel->SetActive(subTab.panel == shown);
}
