/*
 * Fills a list at once or after a wait, and shows a placeholder when nothing comes. Init sets up
 * the adapter, then goes to Load if there is a function or a loading text, else straight to
 * Reveal. A wait ends in Reveal too, unless a newer Init or SetItems has replaced `loading`, which
 * marks the current wait.
 */
#include "ui/lists/DynamicLoadingListComponent.h"

#include "util/Errors.h"
#include "util/ZtUtils/Tokens.h"

constexpr double SECONDS_OF_SEARCHING = 2;

std::string SearchingText() { return ZtUtils::ReplaceStrings("Searching %loading_flavour%..."); }

DynamicLoadingListComponent::DynamicLoadingListComponent() {
    loadingSpinnerText.SetActive(false);
    emptyPlaceholder.SetActive(false);
}

void DynamicLoadingListComponent::Init(DynamicLoadingListComponentData data) {
    loading = nullptr;
    listAdapter.ClearItems();
    listAdapter.Configure(data.selectionMode, data.selectedItems, data.maxSelection, data.OnItemSelected,
                          data.OnBaseListDataSelected, data.CloseAction);
    emptyPlaceholder.UpdateObj(data.emptyPlaceholderString, data.emptyPlaceholderIcon);
    if (data.generateDataFunction || !data.loadingString.empty()) Load(std::move(data));
    else Reveal(std::move(data.baseDataList), data.onLoaded);
}

void DynamicLoadingListComponent::SetItems(ListItems items) {
    // Items that come during a wait end it. The action is copied because Reveal clears `loading`,
    // which owns it.
    if (loading) return Reveal(std::move(items), ui::Action(*loading));
    listAdapter.SetItems(std::move(items));
    ToggleEmptyPlaceholderCG(listAdapter.Count() == 0);
}

void DynamicLoadingListComponent::ToggleEmptyPlaceholderCG(bool shouldShow) {
    emptyPlaceholder.SetActive(shouldShow && !emptyPlaceholder.labelText.Get().empty());
}

Task<> DynamicLoadingListComponent::Load(DynamicLoadingListComponentData data) {
    // The weak pointer expires once `loading` is replaced or the component is gone.
    const std::weak_ptr<void> thisLoad = loading = std::make_shared<ui::Action>(data.onLoaded);
    listAdapter.SetActive(false);
    emptyPlaceholder.SetActive(false);
    loadingSpinnerText.SetActive(data.showLoading);
    if (data.showLoading && data.loadingString.empty()) data.loadingString = SearchingText();
    loadingSpinnerText = data.loadingString;

    ListItems items;
    try {
        if (data.generateDataFunction) {
            items = co_await data.generateDataFunction();
        } else {
            co_await engine::Seconds(SECONDS_OF_SEARCHING);
            items = std::move(data.baseDataList);
        }
    } catch (...) { Errors::Lost(std::current_exception()); }
    // After a failure the items are still empty, so the placeholder shows and onLoaded runs all
    // the same.
    if (!thisLoad.expired()) Reveal(std::move(items), data.onLoaded);
}

void DynamicLoadingListComponent::Reveal(ListItems items, const ui::Action& onLoaded) {
    // Cleared first, so that a SetItems from within onLoaded doesn't come back here.
    loading = nullptr;
    loadingSpinnerText.SetActive(false);
    listAdapter.SetActive(true);
    Errors::Guard([&] { listAdapter.SetItems(std::move(items)); });
    ToggleEmptyPlaceholderCG(listAdapter.Count() == 0);
    onLoaded();
}
