// A list that may have to wait for its rows, and says so when there are none.
#pragma once
#include "engine/Loop.h"
#include "ui/lists/GenericListAdapter.h"
#include "ui/lists/NoItemsListView.h"

// What a list says while it waits: "Searching the attic...".
std::string SearchingText();

struct DynamicLoadingListComponentData {
    SelectionMode selectionMode = SelectionMode::DISABLED;
    ListItems baseDataList = {}, selectedItems = {};
    int maxSelection = -1;
    OnListPick OnBaseListDataSelected = {};
    // Gives the rows in place of baseDataList. If it fails, the list is empty and the error goes to Errors::Lost.
    std::function<Task<ListItems>()> generateDataFunction = {};
    std::string emptyPlaceholderString = {}, emptyPlaceholderIcon = {};
    // Without a generator, a list with this text keeps the player waiting for a moment all the same.
    std::string loadingString = {};
    bool showLoading = false;
    // For a list in a dialog.
    std::function<void(const std::string&)> OnItemSelected = {};
    ui::Action CloseAction = {};
    // When the rows are to be seen, also after a failure.
    ui::Action onLoaded = {};
};

struct DynamicLoadingListComponent : ui::Screen {
    DynamicLoadingListComponent();

    GenericListAdapter listAdapter;
    ui::Text loadingSpinnerText;  // Hidden with the spinner.
    NoItemsListView emptyPlaceholder;
    SCREEN(DynamicLoadingListComponent, listAdapter, loadingSpinnerText, emptyPlaceholder)

    // What an earlier call still waits for is dropped.
    void Init(DynamicLoadingListComponentData data);
    // During a wait, these take the place of what it would have brought.
    void SetItems(ListItems items);
    // Leaves the placeholder as it is.
    void ClearData() { listAdapter.ClearItems(); }
    // A placeholder without a text never shows.
    void ToggleEmptyPlaceholderCG(bool shouldShow);
    bool IsLoading() const { return !listAdapter.IsActive(); }

private:
    Task<> Load(DynamicLoadingListComponentData data);
    void Reveal(ListItems items, const ui::Action& onLoaded);

    // What follows the load. A load goes on only while this is the one that it began with.
    std::shared_ptr<ui::Action> loading;
};
