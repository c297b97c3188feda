/*
 * Marks one row by a flag in its record, not through the adapter's selection. A press on the
 * marked row changes nothing, so the player can't unmark it.
 */
#include "ui/lists/ToggleListAdapter.h"

ToggleListAdapter::ToggleListAdapter() {
    Configure(SelectionMode::SINGLE_SELECT_NO_CLOSE,
              OnPick<ToggleListData>([this](std::shared_ptr<ToggleListData> chosen) { Choose(std::move(chosen)); }));
}

void ToggleListAdapter::ClearToggles() {
    for (const auto& record : RecordsOf<ToggleListData>(Data())) record->isSelected = false;
}

void ToggleListAdapter::Choose(std::shared_ptr<ToggleListData> chosen) {
    if (chosen->isSelected) return;
    ClearToggles();
    chosen->isSelected = true;
    if (chosen->onToggled) chosen->onToggled(*chosen);
    // All rows, since the one marked before has to lose its mark too.
    for (int i = 0; i < Count(); i++) Refresh(i);
}
