// Who it is with and what for, then its figures.
import QtQuick.Layouts
import Game

ColumnLayout {
    spacing: Theme.gap
    ColumnLayout { visible: v.lines.value; spacing: 0; Each { field: v.lines } }
    Figures {
        visible: v.figures.value
        columns: v.figures.value % 3 ? 2 : 3
        Each { field: v.figures }
    }
}
