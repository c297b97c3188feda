// The rows, or in their middle the wait for them, or the word that there are none.
import QtQuick
import QtQuick.Layouts
import Game

Item {
    implicitHeight: Math.max(rows.visible ? rows.implicitHeight : 0, middle.implicitHeight ? middle.implicitHeight + 2 * Theme.edge : 0)

    // Its thumb lies beside the rows, in the margin that every dialog and page leaves it.
    Rows {
        id: rows
        field: v.listAdapter
        most: count > 6 ? 800 : Infinity      // A short list scrolls with its dialog, whatever its rows fold open.
        padding: Theme.gap
        anchors { fill: parent; leftMargin: -padding; rightMargin: -padding }
    }
    ColumnLayout {
        id: middle
        anchors { left: parent.left; right: parent.right; margins: Theme.edge; verticalCenter: parent.verticalCenter }
        Waiting { visible: v.loadingSpinnerText.active; text: v.loadingSpinnerText.value }
        Look { field: v.emptyPlaceholder }
    }
}
