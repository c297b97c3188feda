/*
 * Takes a list dialog from locked and loading to filled, and narrows a multi-select list down to
 * one marked row. UpdateListingModal ends what Wait began and hooks up MarkLastPicked, which keeps
 * toggledIndex in step with the selection.
 */
#include "ui/modal/ListingsModal.h"

#include "util/ZtUtils/Interface.h"

#include <algorithm>

void ListingsModal::Wait() {
    ZtUtils::ToggleObjectButtons(*this, false);
    list.listAdapter.SetActive(false);
    list.loadingSpinnerText = SearchingText();
    list.loadingSpinnerText.SetActive(true);
}

void ListingsModal::StopWaiting() {
    if (list.IsLoading()) UpdateListingModal({});
}

void ListingsModal::UpdateListingModal(ListItems listItem, const std::string& emptyText) {
    toggledIndex = -1;
    ZtUtils::ToggleObjectButtons(buttons, true);
    closeBtn.SetInteractable(true);
    const bool hasOtherWayOut = closeBtn.IsActive() || buttons.btn2.IsActive();
    // Without rows, cross or second button, the first one opens so that the dialog can still be
    // answered. This has to be asked before the rows are moved away below.
    buttons.btn1.SetInteractable(listItem.empty() && !hasOtherWayOut);

    list.listAdapter.OnSelectionChanged = [this] { MarkLastPicked(); };
    list.Init({.selectionMode = SelectionMode::MULTI_SELECT,
               .baseDataList = std::move(listItem),
               .emptyPlaceholderString = emptyText.empty() ? "No more...\nCome back next year!" : emptyText});
}

// A second press on the marked row leaves it marked.
void ListingsModal::MarkLastPicked() {
    GenericListAdapter& rows = list.listAdapter;
    // A press on the marked row empties the selection, so the old index stays and is selected
    // again.
    if (!rows.GetSelectedItems().empty())
        toggledIndex = int(std::ranges::find(rows.Data(), rows.GetSelectedItems().back()) - rows.Data().begin());
    rows.UpdateSelectedItems({rows.Data().at(toggledIndex)});
    buttons.btn1.SetInteractable(true);
}
