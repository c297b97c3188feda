// The diary. It stays at its end while it grows, until the player leafs back.
import QtQuick
import Game

Item {
    id: me
    property bool follows: true

    function keepAtEnd() { if (follows) pages.positionViewAtEnd() }
    function goToEnd() {
        pages.cancelFlick()
        follows = true
        Qt.callLater(keepAtEnd)
    }

    implicitHeight: 320

    Rows {
        id: pages
        field: v.eventDataList
        spacing: 0
        anchors.fill: parent
        footer: Item { height: Theme.edge }
        onContentHeightChanged: Qt.callLater(me.keepAtEnd)
        onHeightChanged: Qt.callLater(me.keepAtEnd)
        onMovementStarted: me.follows = false
        onMovementEnded: me.follows = atYEnd
        function scrollAsAsked() { me.goToEnd() }
    }
    IconButton {
        visible: !me.follows && !pages.atYEnd
        icon: "arrow-down"; label: "Back to this year"
        filled: true
        anchors { right: parent.right; bottom: parent.bottom; margins: Theme.gap }
        onClicked: me.goToEnd()
    }
}
