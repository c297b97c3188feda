// The diary. It stays at its end while it grows, or at the heading of a year that is too long for the screen, until the
// player leafs back. It looks for that place once for each change of itself or of the window, and never for one of the
// list's height: that is a guess, which every look changes.
import QtQuick
import Game

Item {
    implicitHeight: 320

    Rows {
        id: pages
        property int kept: -1            // the row that it stays at: the last one at the end, any other at the top

        function findKept() {
            glide.stop()
            place(() => kept < count - 1 ? positionViewAtIndex(kept, ListView.Beginning) : positionViewAtEnd())
        }
        // A short way is glided, so that the eye sees what is new.
        function scrollAsAsked() {
            cancelFlick()
            glide.stop()
            kept = field.scrollIndex
            const from = contentY
            contentY += height           // What follows the rows in sight is measured from them, and all else from a guess.
            const isNear = itemAtIndex(kept) !== null
            findKept()
            if (!Theme.moves || !visible || !isNear || contentY - from < 1 || contentY - from > height) return
            glide.to = contentY
            contentY = from
            glide.start()
        }

        objectName: "diary"
        activeFocusOnTab: false          // There is nothing to press.
        field: v.eventDataList
        anchors.fill: parent
        spacing: 0
        footer: Item { height: Theme.edge }
        onWidthChanged: Qt.callLater(findKept)
        onHeightChanged: Qt.callLater(findKept)
        onMovementStarted: { glide.stop(); kept = -1 }
        onMovementEnded: if (!glide.running) kept = atYEnd ? count - 1 : -1
        NumberAnimation { id: glide; target: pages; property: "contentY"; duration: Theme.calm; easing.type: Easing.OutCubic }
    }
    IconButton {
        visible: pages.kept < 0 && !pages.atYEnd
        icon: "arrow-down"; label: "Back to this year"
        filled: true
        anchors { right: parent.right; bottom: parent.bottom; margins: Theme.gap }
        onClicked: pages.scrollAsAsked()
    }
}
