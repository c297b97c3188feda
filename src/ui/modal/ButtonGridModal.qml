// Three tiles to a row, or two and two.
import QtQuick.Layouts
import Game

ModalSheet {
    spreads: true
    footer: GridLayout {
        columns: v.buttons.value === 4 ? 2 : 3
        rowSpacing: Theme.near
        columnSpacing: Theme.near
        Each { field: v.buttons; levels: true }
    }
}
