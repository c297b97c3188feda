// It runs to its end and back twice, unless a finger takes over.
import QtQuick
import Game

Flickable {
    id: me
    readonly property real way: Math.max(0, contentWidth - width)
    readonly property int duration: way * 20
    property bool isTaken: false
    readonly property string says: v.spokenText.value

    implicitHeight: row.implicitHeight
    contentWidth: row.implicitWidth
    flickableDirection: Flickable.HorizontalFlick
    boundsBehavior: Flickable.StopAtBounds
    clip: true
    onDragStarted: isTaken = true
    onWayChanged: if (ticker.running) ticker.restart()

    Row {
        id: row
        spacing: 6
        Each { field: v.topicObjList; fills: false }
    }
    SequentialAnimation {
        id: ticker
        running: Theme.moves && me.visible && !me.isTaken && me.way > 0
        loops: 2
        PauseAnimation { duration: Theme.glance }
        NumberAnimation { target: me; property: "contentX"; to: me.way; duration: me.duration }
        PauseAnimation { duration: Theme.glance }
        NumberAnimation { target: me; property: "contentX"; to: 0; duration: Theme.slow; easing.type: Easing.InOutCubic }
    }
}
