// Several lists behind a row of tabs. The owner loads a tab's rows when it is asked to.
#pragma once
#include "ui/lists/DynamicLoadingListComponent.h"

struct TabbedListData {
    SelectionMode selectionMode = SelectionMode::DISABLED;
    ListItems dataList = {};
    std::string btnText = {}, noItemsText = {}, noItemsIcon = {};
    // Loads the tab's rows anew, usually with UpdateDataList.
    ui::Action onSelectedCallback = {};
};

struct TabbedListView : ui::Screen {
    TabbedListView();

    ui::Choice tabButtons;
    ui::Slot page;
    SCREEN(TabbedListView, tabButtons, page)

    // Only the first call counts.
    void Init(std::vector<TabbedListData> newTabs);
    void RefreshAll();
    void RefreshSelected();
    // An index that is no tab means the nearest one.
    void GoToTab(int index);
    int GetSelectedIndex() const { return selectedIndex; }

    const ListItems& GetDataList(int index) const { return tabs.at(index).dataList; }
    GenericListAdapter& GetAdapter(int index) { return pages.at(index)->listAdapter; }
    void UpdateDataList(int index, ListItems items);
    // Shows them only when there is a list for every tab.
    void UpdateDataLists(std::vector<ListItems> lists);
    // -1 is the selected tab.
    void UpdateTabContent(int index = -1);
    void SetCallbacks(const std::vector<OnListPick>& callbacks);

    void UpdateButtonLabels(const std::vector<std::string>& labels);
    // A negative count isn't shown.
    void UpdateButtonLabels(const std::vector<std::pair<std::string, int>>& labelsAndCounts);

private:
    bool IsTab(int index) const { return index >= 0 && index < std::ssize(tabs); }
    void Open(int index);

    std::vector<TabbedListData> tabs;
    std::vector<std::shared_ptr<DynamicLoadingListComponent>> pages;
    int selectedIndex = 0;
};
