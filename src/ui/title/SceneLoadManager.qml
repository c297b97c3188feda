// One window, and a face in it that doesn't come in clearly yet. It takes every touch and key.
import QtQuick
import QtQuick.Layouts
import Game

Rectangle {
    id: me

    function takeKeyboard() { forceActiveFocus() }

    color: Theme.ground
    implicitWidth: 450; implicitHeight: 900
    Keys.onPressed: event => event.accepted = true
    onActiveFocusChanged: Qt.callLater(takeKeyboard)
    Component.onCompleted: forceActiveFocus()
    Accessible.role: Accessible.AlertMessage
    Accessible.name: "Loading"

    MouseArea { anchors.fill: parent; onWheel: {} }
    Street { active: true; width: parent.width; anchors.bottom: parent.bottom }
    ColumnLayout {
        anchors { horizontalCenter: parent.horizontalCenter; top: parent.top; topMargin: me.height / 4 }
        width: Math.min(me.width, Theme.widest) - 2 * Theme.room
        spacing: Theme.room
        LitWindow {
            size: 120
            Layout.alignment: Qt.AlignHCenter
            Glitch { name: "🙂"; anchors.centerIn: parent }
        }
        Waiting { Layout.alignment: Qt.AlignHCenter }
        Body { field: v.bootString; story: true; color: Theme.soft; horizontalAlignment: Text.AlignHCenter }
    }
    Caption {
        anchors { right: parent.right; rightMargin: Theme.edge; top: parent.top; topMargin: Theme.head + Theme.gap }
        field: v.versionText
        font.pixelSize: Theme.small
    }
}
