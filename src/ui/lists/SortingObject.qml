// What to sort by, and an arrow that turns the order round.
import QtQuick
import QtQuick.Layouts
import Game

RowLayout {
    spacing: Theme.near
    DropDown { field: v.sortingDropdown; label: "Sort by" }
    IconButton {
        field: v.sortOrderBtn
        icon: label === "Descending" ? "arrow-down" : "arrow-up"; color: Theme.text; filled: true
        Layout.alignment: Qt.AlignBottom
        Layout.bottomMargin: Theme.tight
    }
}
