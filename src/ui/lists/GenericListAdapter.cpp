/*
 * Keeps a list's records, hands them to the base List as entries, and ties each row to the
 * selection. An entry calls Bind, which makes the row, wires it and fills it. A press then goes to
 * Pick or ToggleSelected, by the mode at that moment. The selection is stored apart from the rows,
 * and changing it or the mode refreshes rows without reordering them. Configure therefore has to
 * come before SetItems if the selected records are to lead.
 */
#include "ui/lists/GenericListAdapter.h"

#include "util/Errors.h"

#include <algorithm>
#include <stdexcept>
#include <unordered_set>

using namespace SelectionModeUtils;

namespace {

// A button's own action and then the list's close action, even after a failure. It has a name so that it can be taken
// off again.
struct ThenClose {
    ui::Action own, close;
    void operator()() const {
        Errors::Guard(own);
        close();
    }
};

template <class Visitor> void EachButton(ui::Field& field, const Visitor& visit) {
    if (auto* button = dynamic_cast<ui::Button*>(&field)) visit(*button);
    for (ui::Field* child : ui::ChildrenOf(field)) EachButton(*child, visit);
}

void CheckRange(int index, int count, const ListItems& items) {
    // With a count of 0 the index may equal the size, which is how rows are added at the end. In a
    // list of 3, index 2 with count 2 is refused, since 4 > 3.
    if (index < 0 || count < 0 || index + count > std::ssize(items))
        throw std::out_of_range("A list of " + std::to_string(items.size()) + " has no row " + std::to_string(index));
}

void CheckItem(const BaseListData& item) {
    if (!item || !item.GetRowKind()) throw std::invalid_argument("A list needs records with rows: use ListOf<Row>");
}

}  // namespace

GenericListAdapter::GenericListAdapter(SelectionMode selectionMode) : selectionMode(selectionMode) {}

GenericListAdapter::~GenericListAdapter() = default;

void GenericListAdapter::Configure(SelectionMode mode, OnListPick onSelected) {
    // Without a new callback the earlier one stays, unlike in the longer Configure, which replaces
    // them all.
    if (onSelected) OnBaseListDataSelected = std::move(onSelected);
    SetSelectionMode(mode);
}

void GenericListAdapter::Configure(SelectionMode mode, ListItems selectedItems, int mostSelected,
                                   std::function<void(const std::string&)> onItemSelected, OnListPick onSelected,
                                   ui::Action closeAction) {
    selectedList = std::move(selectedItems);
    maxSelection = mostSelected;
    OnItemSelected = std::move(onItemSelected);
    OnBaseListDataSelected = std::move(onSelected);
    CloseAction = std::move(closeAction);
    SetSelectionMode(mode);
}

void GenericListAdapter::SetSelectionMode(SelectionMode mode) {
    selectionMode = mode;
    RefreshRows();
}

void GenericListAdapter::SetItems(ListItems items) {
    // Checked before anything changes, so a bad record leaves the list as it was.
    std::ranges::for_each(items, CheckItem);
    data = std::move(items);
    asHandedIn.clear();
    if (IsMultiSelect(selectionMode) && !selectedList.empty()) {
        // Kept for SelectAll, which goes by this order. Adding, removing or replacing rows clears
        // it, and SelectAll then goes by the rows.
        asHandedIn = data;
        std::unordered_set<const void*> selected;
        for (const BaseListData& item : selectedList) selected.insert(item.GetRecord().get());
        const auto others = std::ranges::stable_partition(
            data, [&](const BaseListData& item) { return selected.contains(item.GetRecord().get()); });
        // With A B C D handed in and B and D selected, the partition gives B D A C, and this makes
        // it D B A C.
        std::reverse(data.begin(), others.begin());
    }
    ShowData();
}

void GenericListAdapter::AddItem(BaseListData item) {
    CheckItem(item);
    Entry entry = EntryOf(item);
    data.push_back(std::move(item));
    asHandedIn.clear();
    Add(std::move(entry));
}

void GenericListAdapter::AddItemsAt(int index, const ListItems& items) {
    CheckRange(index, 0, data);
    std::ranges::for_each(items, CheckItem);
    data.insert(data.begin() + index, items.begin(), items.end());
    asHandedIn.clear();
    ShowData();
}

void GenericListAdapter::RemoveItemFromEnd() {
    if (!data.empty()) RemoveItemAt(Count() - 1);
}

void GenericListAdapter::RemoveItemsFrom(int index, int count) {
    CheckRange(index, count, data);
    data.erase(data.begin() + index, data.begin() + index + count);
    asHandedIn.clear();
    ShowData();
}

void GenericListAdapter::UpdateItemAt(int index, BaseListData item) {
    CheckRange(index, 1, data);
    CheckItem(item);
    data[index] = std::move(item);
    asHandedIn.clear();
    ShowData();
}

void GenericListAdapter::UpdateSelectedItems(ListItems selectedItems) {
    selectedList = std::move(selectedItems);
    RefreshRows();
}

void GenericListAdapter::SelectAll() {
    ListItems first = asHandedIn.empty() ? data : asHandedIn;
    // With a maximum of 2, A B C becomes A B. A maximum below 1 cuts nothing.
    if (maxSelection > 0 && maxSelection < std::ssize(first)) first.resize(maxSelection);
    UpdateSelectedItems(std::move(first));
    OnSelectionChanged();
}

bool GenericListAdapter::IsSelectionAtMax() const {
    return maxSelection > 0 && std::ssize(selectedList) >= maxSelection;
}

ui::List::Entry GenericListAdapter::EntryOf(const BaseListData& item) {
    return {item.GetRecord(), [this, item](std::shared_ptr<ui::Screen>& row) { Bind(item, row); }};
}

void GenericListAdapter::ShowData() {
    std::vector<Entry> newEntries;
    newEntries.reserve(data.size());
    for (const BaseListData& item : data) newEntries.push_back(EntryOf(item));
    // Named in full because the class's own implicit operator= hides that of List.
    List::operator=(std::move(newEntries));
}

// Runs again at a refresh, so each step has to replace what the last run left. Selection is wired
// before fill, so that a row can overrule it; buttons are wrapped after fill, so that the actions
// it sets are caught.
void GenericListAdapter::Bind(const BaseListData& item, std::shared_ptr<ui::Screen>& row) {
    item.GetRowKind()->make(row);
    auto* selectable = dynamic_cast<SelectableListObj*>(row.get());
    if (selectable) WireSelection(item, *selectable);
    item.GetRowKind()->fill(*row, item);
    if (!selectable) return;

    EachButton(*row, [&](ui::Button& button) {
        // Takes off the wrapper of an earlier run, or wrappers would pile up and one press would
        // close several times. The copy is needed because earlier points into the onClick being
        // replaced.
        if (const auto* earlier = button.onClick.target<ThenClose>()) button.onClick = ui::Action(earlier->own);
        if (DoesEveryButtonClose() && &button != &selectable->expandBtn)
            button.onClick = ThenClose{button.onClick, CloseAction};
    });
}

void GenericListAdapter::WireSelection(const BaseListData& item, SelectableListObj& row) {
    const bool isMulti = IsMultiSelect(selectionMode), isSelected = isMulti && IsSelected(item);
    row.selectBtn.SetActive(!IsDisabled(selectionMode));
    // At the maximum only selected rows can still be pressed, to free a place. With a maximum of 1
    // all stay open, since ToggleSelected swaps the pick.
    row.selectBtn.SetInteractable(!isMulti || isSelected || !IsSelectionAtMax() || maxSelection == 1);
    row.selectBtn.onClick = [this, item, &row] {
        IsMultiSelect(selectionMode) ? ToggleSelected(item) : Pick(item, row.ID);
    };
    row.isToggled.SetActive(isMulti);
    row.isToggled = isSelected;
    row.expandBtn.SetActive(IsExpandable(selectionMode));
    row.isExpanded.SetActive(IsExpandable(selectionMode));
}

// Leaves out SINGLE_SELECT_CLOSE because Pick closes there itself, and a wrapped button would
// close a second time.
bool GenericListAdapter::DoesEveryButtonClose() const {
    return CloseAction && selectionMode != SINGLE_SELECT_CLOSE && selectionMode != SINGLE_SELECT_NO_CLOSE &&
           (OnItemSelected || OnBaseListDataSelected);
}

// Works on copies, since what a pick leads to may set this list up anew, or end it.
void GenericListAdapter::Pick(const BaseListData& item, std::string id) {
    const auto tellId = OnItemSelected;
    const auto tellRecord = OnBaseListDataSelected;
    const ui::Action close = selectionMode == SINGLE_SELECT_CLOSE ? CloseAction : nullptr;
    // One guard for both: if telling the ID throws, the record isn't told, but the close action
    // still runs.
    Errors::Guard([&] {
        if (tellId) tellId(id);
        if (tellRecord) tellRecord(item);
    });
    close();
}

void GenericListAdapter::ToggleSelected(const BaseListData& item) {
    const bool wasAtMax = IsSelectionAtMax();
    if (std::erase(selectedList, item) == 0) {
        if (maxSelection == 1) selectedList.clear();  // Where one is allowed, the next takes its place.
        selectedList.push_back(item);
    }
    // Reaching or leaving the maximum locks or frees the other rows. With a maximum of 3, going
    // from 1 to 2 refreshes only this item's rows, going from 2 to 3 all of them.
    if (wasAtMax || IsSelectionAtMax()) RefreshRows();
    else
        for (int i = 0; i < Count(); i++)
            if (data[i] == item) Refresh(i);
    ui::Action{OnSelectionChanged}();
}

bool GenericListAdapter::IsSelected(const BaseListData& item) const {
    return std::ranges::find(selectedList, item) != selectedList.end();
}

// Row by row, so that those which exist are right at once and the view has nothing to find out.
void GenericListAdapter::RefreshRows() {
    for (int i = 0; i < Count(); i++) Refresh(i);
}
