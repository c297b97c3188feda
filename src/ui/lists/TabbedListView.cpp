/*
 * Shows one of several lists, each with its own page, and asks the owner for rows through the
 * tab's callback. The vectors tabs and pages run in parallel, so one index serves both. New rows
 * are first stored in the tab and reach its page through UpdateTabContent.
 */
#include "ui/lists/TabbedListView.h"

#include <fmt/format.h>

#include <algorithm>

TabbedListView::TabbedListView() {
    tabButtons.onEnter = [this] { Open(tabButtons.Get()); };
}

void TabbedListView::Init(std::vector<TabbedListData> newTabs) {
    if (!tabs.empty() || newTabs.empty()) return;
    tabs = std::move(newTabs);
    std::vector<ui::Option> options;
    for (const TabbedListData& tab : tabs) {
        options.push_back({tab.btnText, {}});
        pages.push_back(std::make_shared<DynamicLoadingListComponent>());
        pages.back()->Init({.selectionMode = tab.selectionMode,
                            .baseDataList = tab.dataList,
                            .emptyPlaceholderString = tab.noItemsText,
                            .emptyPlaceholderIcon = tab.noItemsIcon});
    }
    tabButtons.Offer(std::move(options));
    page = pages.front();
    // Asks every tab for its rows, not just the first. It comes last because a callback may call
    // UpdateDataList, which needs the pages.
    RefreshAll();
}

void TabbedListView::RefreshAll() {
    for (const TabbedListData& tab : tabs) tab.onSelectedCallback();
}

void TabbedListView::RefreshSelected() {
    if (IsTab(selectedIndex)) tabs[selectedIndex].onSelectedCallback();
}

void TabbedListView::GoToTab(int index) {
    // With 3 tabs, 7 opens tab 2 and -4 opens tab 0. Without tabs the upper bound would be -1,
    // which std::clamp doesn't allow.
    if (!tabs.empty()) Open(std::clamp(index, 0, int(tabs.size()) - 1));
}

void TabbedListView::UpdateDataList(int index, ListItems items) {
    if (!IsTab(index)) return;
    tabs[index].dataList = std::move(items);
    UpdateTabContent(index);
}

void TabbedListView::UpdateDataLists(std::vector<ListItems> lists) {
    for (size_t i = 0; i < std::min(lists.size(), tabs.size()); i++) tabs[i].dataList = std::move(lists[i]);
    // Only the selected page is filled here; another gets its stored rows when Open switches to
    // it.
    if (lists.size() >= tabs.size()) UpdateTabContent();
}

void TabbedListView::UpdateTabContent(int index) {
    if (index == -1) index = selectedIndex;
    if (IsTab(index)) pages[index]->SetItems(tabs[index].dataList);
}

void TabbedListView::SetCallbacks(const std::vector<OnListPick>& callbacks) {
    for (size_t i = 0; i < std::min(callbacks.size(), pages.size()); i++)
        pages[i]->listAdapter.OnBaseListDataSelected = callbacks[i];
}

void TabbedListView::UpdateButtonLabels(const std::vector<std::string>& labels) {
    std::vector<std::pair<std::string, int>> withoutCounts;
    for (const std::string& label : labels) withoutCounts.emplace_back(label, -1);
    UpdateButtonLabels(withoutCounts);
}

void TabbedListView::UpdateButtonLabels(const std::vector<std::pair<std::string, int>>& labelsAndCounts) {
    // Starts from the present labels, so tabs beyond the end of the list keep theirs. A label
    // "Friends" with count 4 reads "Friends · 4", while btnText keeps the bare label.
    std::vector<ui::Option> options = tabButtons.GetOffers();
    for (size_t i = 0; i < std::min(labelsAndCounts.size(), tabs.size()); i++) {
        const auto& [label, count] = labelsAndCounts[i];
        tabs[i].btnText = label;
        options[i].text = count < 0 ? label : fmt::format("{} · {}", label, count);
    }
    tabButtons.Offer(std::move(options));
}

void TabbedListView::Open(int index) {
    if (index == selectedIndex) return;
    // Set before the callback, so that an owner who asks for the selected tab gets the new one.
    // The index has to be a tab's, as it isn't checked here.
    tabButtons = selectedIndex = index;
    page = pages[index];
    tabs[index].onSelectedCallback();
    UpdateTabContent(index);
}
