// How a list answers a press on one of its rows.
#pragma once

enum class SelectionMode {
    SINGLE_SELECT,             // Picks the row. Every button of the row then closes the list's dialog.
    SINGLE_SELECT_EXPANDABLE,  // The same, and rows fold open.
    SINGLE_SELECT_CLOSE,       // Only the pick closes the dialog.
    SINGLE_SELECT_NO_CLOSE,    // Nothing does.
    MULTI_SELECT,              // Puts the row into the selection, or takes it out.
    MULTI_SELECT_EXPANDABLE,
    DISABLED,  // Rows only show.
    DISABLED_EXPANDABLE
};

namespace SelectionModeUtils {

using enum SelectionMode;

constexpr bool IsMultiSelect(SelectionMode mode) { return mode == MULTI_SELECT || mode == MULTI_SELECT_EXPANDABLE; }
constexpr bool IsDisabled(SelectionMode mode) { return mode == DISABLED || mode == DISABLED_EXPANDABLE; }
constexpr bool IsSingleSelect(SelectionMode mode) { return !IsMultiSelect(mode) && !IsDisabled(mode); }
constexpr bool IsExpandable(SelectionMode mode) {
    return mode == SINGLE_SELECT_EXPANDABLE || mode == MULTI_SELECT_EXPANDABLE || mode == DISABLED_EXPANDABLE;
}

}  // namespace SelectionModeUtils
