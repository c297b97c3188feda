// The strip. Its card opens as a dialog.
import QtQuick.Layouts
import Game

ColumnLayout {
    Look { field: v.panelMin }
}
