// The diary. It stays at its end while it grows, until the player leafs back.
import QtQuick
import Game

Item {
    implicitHeight: 320

    Rows {
        id: pages
        property bool follows: true

        function keepAtEnd() { if (follows) positionViewAtEnd() }
        function scrollAsAsked() {
            cancelFlick()
            follows = true
            keepAtEnd()
        }

        objectName: "diary"
        field: v.eventDataList
        anchors.fill: parent
        spacing: 0
        footer: Item { height: Theme.edge }
        onContentHeightChanged: Qt.callLater(keepAtEnd)
        onHeightChanged: Qt.callLater(keepAtEnd)
        onMovementStarted: follows = false
        onMovementEnded: follows = atYEnd
    }
    IconButton {
        visible: !pages.follows && !pages.atYEnd
        icon: "arrow-down"; label: "Back to this year"
        filled: true
        anchors { right: parent.right; bottom: parent.bottom; margins: Theme.gap }
        onClicked: pages.scrollAsAsked()
    }
}
