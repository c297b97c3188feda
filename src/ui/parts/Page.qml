// Things one beneath the other, which scroll when they are too many.
import QtQuick
import QtQuick.Layouts
import Game

Flickable {
    id: me
    default property alias content: column.data
    property int padding: Theme.edge
    property alias spacing: column.spacing

    implicitHeight: contentHeight
    contentHeight: column.implicitHeight + 2 * padding
    interactive: contentHeight > height + 1
    clip: true
    boundsBehavior: Flickable.StopAtBounds
    Layout.fillWidth: true
    Layout.fillHeight: true
    Layout.preferredHeight: 0

    // When a phone is turned, a page is too high for a moment, and would go back to its top.
    property real placeBefore: 0
    function keepPlace() { if (placeBefore > contentY) contentY = Math.max(0, Math.min(placeBefore, contentHeight - height)) }
    function forgetPlace() { placeBefore = 0 }
    onContentHeightChanged: keepPlace()
    onHeightChanged: {
        placeBefore = Math.max(placeBefore, contentY)
        keepPlace()
        Qt.callLater(forgetPlace)
    }

    ColumnLayout {
        id: column
        x: me.padding; y: me.padding
        width: me.width - 2 * me.padding
        spacing: Theme.gap
    }
    Fade { list: me; parent: me }
    FollowFocus { list: me }
}
