// A sorted list behind tabs.
import QtQuick
import QtQuick.Layouts
import Game

Item {
    property color accent: Theme.social

    ColumnLayout {
        anchors { fill: parent; margins: Theme.edge; bottomMargin: 0 }
        spacing: Theme.gap
        Look { field: v.sorting }
        Look { field: v.lists; Layout.fillHeight: true }
    }
}
