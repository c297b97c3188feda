// A list whose rows can be picked, gathered into a selection and folded open.
// `Rows` draws it as a list, `Tiles` as a grid, `Each` where it is short.
#pragma once
#include "ui/lists/BaseListData.h"
#include "ui/lists/BaseListObj.h"
#include "ui/lists/SelectionMode.h"

using OnListPick = std::function<void(const BaseListData&)>;

// An OnListPick for one class of record: `OnPick<Person>([](std::shared_ptr<Person> person) { ... })`.
template <class T, class Handler> OnListPick OnPick(Handler handler) {
    return [handler](const BaseListData& picked) {
        if (auto record = picked.As<T>()) handler(std::move(record));
    };
}

class GenericListAdapter : public ui::List {
public:
    explicit GenericListAdapter(SelectionMode selectionMode = SelectionMode::DISABLED);
    ~GenericListAdapter() override;

    void Configure(SelectionMode mode, OnListPick onSelected = {});
    void Configure(SelectionMode mode, ListItems selectedItems, int mostSelected,
                   std::function<void(const std::string&)> onItemSelected = {}, OnListPick onSelected = {},
                   ui::Action closeAction = {});
    void SetSelectionMode(SelectionMode mode);

    // In a multi-pick list the selected records come first, the last of them on top.
    void SetItems(ListItems items);
    template <class Row, class Records, class... Wire> void SetItems(const Records& records, Wire... wire) {
        SetItems(ListOf<Row>(records, wire...));
    }
    void ClearItems() { SetItems({}); }
    void AddItem(BaseListData item);
    void AddItems(const ListItems& items) { AddItemsAt(Count(), items); }
    void AddItemAt(int index, BaseListData item) { AddItemsAt(index, {std::move(item)}); }
    void AddItemsAt(int index, const ListItems& items);
    void RemoveItemFromEnd();
    void RemoveItemAt(int index) { RemoveItemsFrom(index, 1); }
    void RemoveItemsFrom(int index, int count);
    void UpdateItemAt(int index, BaseListData item);
    // In the order of the rows.
    const ListItems& Data() const { return data; }

    // In the order in which they were picked. New rows don't change it.
    const ListItems& GetSelectedItems() const { return selectedList; }
    void UpdateSelectedItems(ListItems selectedItems);
    // The first records as they were handed in, as many as may be selected.
    void SelectAll();
    bool IsSelectionAtMax() const;

    // A single pick tells the row's ID, and then its record.
    std::function<void(const std::string&)> OnItemSelected;
    OnListPick OnBaseListDataSelected;
    // After the player has changed the selection of a multi-pick list.
    ui::Action OnSelectionChanged;
    // Closes the dialog that holds the list, when the selection mode says so.
    ui::Action CloseAction;

private:
    Entry EntryOf(const BaseListData& item);
    void ShowData();
    void Bind(const BaseListData& item, std::shared_ptr<ui::Screen>& row);
    void WireSelection(const BaseListData& item, SelectableListObj& row);
    bool DoesEveryButtonClose() const;
    void Pick(const BaseListData& item, std::string id);
    void ToggleSelected(const BaseListData& item);
    bool IsSelected(const BaseListData& item) const;
    void RefreshRows();

    SelectionMode selectionMode;
    int maxSelection = -1;  // Below 1: any number.
    ListItems data, asHandedIn, selectedList;
};
