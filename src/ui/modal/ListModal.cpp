/*
 * Sets up a dialog around a loadable list and decides which ways out it offers at each moment.
 * Init wires the buttons, shows the ways out that hold while rows are loading, and then hands the
 * list its data and callbacks. Once the list reports that it has loaded, the ways out are worked
 * out again from its rows. A row's pick is kept in `picked`, which decides the answer when the
 * list closes the dialog.
 */
#include "ui/modal/ListModal.h"

#include "ui/modal/ModalManager.h"

#include <fmt/format.h>

void ListModal::Init(ListModalData data) {
    titleText = data.titleText;
    extraInfoText = data.extraInfoText;
    SetBkgColor(data.bkgColor);
    if (SelectionModeUtils::IsDisabled(data.selectionMode)) cancelBtn = "Close";

    AnswerWith(closeBtn, ModalAnswer::CLOSED, data.onCloseCallback);
    AnswerWith(cancelBtn, ModalAnswer::CLOSED, data.onCloseCallback);
    // `onConfirm` may be unset, as a flow that awaits the dialog can read GetSelectedItems itself.
    AnswerWith(confirmBtn, 0, [this, onClose = data.onCloseCallback, onConfirm = data.onConfirm] {
        onClose();
        if (onConfirm) onConfirm(GetSelectedItems());
    });
    selectAllBtn.onClick = [this] { list.listAdapter.SelectAll(); };
    list.listAdapter.OnSelectionChanged = [this, most = data.maxSelection] { CountSelected(most); };

    const bool hasGenerator = bool(data.generateDataFunction);
    // Passed as no multiple selection whatever the mode, so that nothing can be confirmed before
    // the rows are there.
    OfferWaysOut(false, data.showClose);
    // Has to follow OfferWaysOut, which makes the cross usable again. onLoaded calls it once more,
    // and that ends the lock.
    closeBtn.SetInteractable(!hasGenerator);
    cancelBtn.SetActive(data.showClose && !hasGenerator);

    // A list without anybody to tell of a pick leaves its rows' buttons alone.
    OnListPick onPick;
    // SINGLE_SELECT_CLOSE needs the callback even if nobody listens: without `picked`, CloseAction
    // would answer CLOSED instead of 0.
    if (data.OnBaseListDataSelected || data.onItemSelected || data.selectionMode == SelectionMode::SINGLE_SELECT_CLOSE)
        onPick = [this, tell = data.OnBaseListDataSelected](const BaseListData& item) {
            picked = item;
            if (tell) tell(item);
        };
    // Copies the few values it needs, since `data` is gone when Init returns and a generator may
    // finish later.
    const auto onLoaded = [this, mode = data.selectionMode, showClose = data.showClose, most = data.maxSelection] {
        // Without rows there would be no other way out.
        OfferWaysOut(SelectionModeUtils::IsMultiSelect(mode), showClose || list.listAdapter.Count() == 0);
        // With a limit of one there is no "all" to select. The count stays, as OfferWaysOut has
        // already shown it.
        if (most == 1) selectAllBtn.SetActive(false);
        CountSelected(most);
    };
    const bool showsSpinner = hasGenerator || data.showLoading || ModalManager::instance->alwaysShowSpinners;
    // The caller's loading text is kept only if there is a spinner to go with it, and the usual
    // one fills in if it is empty.
    if (!showsSpinner) data.loadingString.clear();
    else if (data.loadingString.empty()) data.loadingString = SearchingText();

    list.Init({.selectionMode = data.selectionMode,
               .baseDataList = std::move(data.dataList),
               .selectedItems = std::move(data.selectedItems),
               .maxSelection = data.maxSelection,
               .OnBaseListDataSelected = onPick,
               .generateDataFunction = data.generateDataFunction,
               .emptyPlaceholderString = data.emptyText,
               .loadingString = data.loadingString,
               .showLoading = showsSpinner,
               .OnItemSelected = data.onItemSelected,
               .CloseAction = [this] { Answer(picked ? 0 : ModalAnswer::CLOSED); },
               .onLoaded = onLoaded});
}

void ListModal::OfferWaysOut(bool isMultiSelect, bool showClose) {
    confirmBtn.SetActive(isMultiSelect);
    selectAllBtn.SetActive(isMultiSelect && list.listAdapter.Count() > 0);
    selectedCountText.SetActive(selectAllBtn.IsActive());
    cancelBtn.SetActive(showClose);
    closeBtn.SetActive(showClose);
    closeBtn.SetInteractable(true);
}

void ListModal::CountSelected(int most) {
    const size_t count = GetSelectedItems().size();
    // With three rows selected, a limit of 5 reads "3 of 5 selected", and the default of -1, no
    // limit, "3 selected".
    selectedCountText = most > 0 ? fmt::format("{} of {} selected", count, most) : fmt::format("{} selected", count);
}
