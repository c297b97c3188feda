// Lies over everything, and takes every touch and key.
import QtQuick
import QtQuick.Layouts
import Game

Rectangle {
    id: me

    // Also from a dialog that has opened beneath it.
    function takeKeyboard() { if (visible) forceActiveFocus() }

    color: Theme.tint(Theme.ground, v.dimming.value / 100)
    Keys.onPressed: event => event.accepted = true
    onVisibleChanged: takeKeyboard()
    onActiveFocusChanged: Qt.callLater(takeKeyboard)
    Component.onCompleted: forceActiveFocus()
    Accessible.role: Accessible.AlertMessage
    Accessible.name: v.loadingText.plain || "Loading"

    MouseArea { anchors.fill: parent; onWheel: {} }
    Card {
        anchors.centerIn: parent
        width: v.loadingText.active ? Math.min(300, me.width - 2 * Theme.edge) : 140
        padding: Theme.room; spacing: Theme.edge
        border { width: 1; color: Theme.line }
        Picture { field: v.icon; size: 48; Layout.alignment: Qt.AlignHCenter }
        Waiting { text: v.loadingText.value }
    }
}
