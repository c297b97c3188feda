// The diary. It stays at its end while it grows, or at the heading of a year that is too long for the screen, until the
// player leafs back.
import QtQuick
import Game

Item {
    implicitHeight: 320

    Rows {
        id: pages
        property bool follows: true

        // A short way is glided, so that the eye sees what is new. Looking for the end changes the list's guess at
        // its own height, which calls this again: so a glide runs out first, or it would begin anew for ever.
        function keepAtEnd() {
            if (!follows || glide.running) return
            const from = contentY
            positionViewAtEnd()
            if (field.scrollIndex < count - 1) positionViewAtIndex(field.scrollIndex, ListView.Beginning)
            if (!Theme.moves || !visible || contentY - from < 1 || contentY - from > height) return
            glide.to = contentY
            contentY = from
            glide.start()
        }
        function scrollAsAsked() {
            cancelFlick()
            glide.stop()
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
        onMovementStarted: { glide.stop(); follows = false }
        onMovementEnded: follows = atYEnd
        NumberAnimation {
            id: glide
            target: pages; property: "contentY"; duration: Theme.calm; easing.type: Easing.OutCubic
            onFinished: Qt.callLater(pages.keepAtEnd)
        }
    }
    IconButton {
        visible: !pages.follows && !pages.atYEnd
        icon: "arrow-down"; label: "Back to this year"
        filled: true
        anchors { right: parent.right; bottom: parent.bottom; margins: Theme.gap }
        onClicked: pages.scrollAsAsked()
    }
}
