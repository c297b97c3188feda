// A list or grid in which one row is marked: a haircut, a colour.
#pragma once
#include "ui/lists/GenericListAdapter.h"

// The base of such a list's records.
struct ToggleListData {
    using BaseRecord = ToggleListData;  // So that a list finds it in them.

    std::string id;
    bool isSelected = false;
    // When the player makes it the marked one.
    std::function<void(const ToggleListData&)> onToggled;
};

class ToggleListAdapter : public GenericListAdapter {
public:
    ToggleListAdapter();

    // The records derive from ToggleListData, and Row from SelectableListObj.
    template <class Row, class Records> void SetItems(const Records& records) {
        GenericListAdapter::SetItems<Row>(records, [](SelectableListObj& row, const auto& record) {
            row.isToggled.SetActive(true);
            row.isToggled = record->isSelected;
        });
    }
    void ClearToggles();

private:
    void Choose(std::shared_ptr<ToggleListData> chosen);
};
