// A wall that holds things that belong together.
import QtQuick
import QtQuick.Layouts
import Game

Rectangle {
    default property alias content: column.data
    property int padding: Theme.corner
    property alias spacing: column.spacing
    readonly property color surface: color

    implicitWidth: column.implicitWidth + 2 * padding
    implicitHeight: column.implicitHeight + 2 * padding
    radius: Theme.edge
    color: Theme.wall
    Layout.fillWidth: true

    ColumnLayout {
        id: column
        anchors { fill: parent; margins: parent.padding }
        spacing: Theme.gap
    }
}
