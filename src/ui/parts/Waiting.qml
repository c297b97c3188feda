// Something takes a moment: windows light up, one after the other.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    id: me
    property string text: ""
    property int lit: 1

    spacing: Theme.corner
    Layout.fillWidth: true
    Layout.preferredWidth: 200
    Timer { interval: 300; running: me.visible && me.Window.window !== null; repeat: true; onTriggered: me.lit = (me.lit + 1) % 4 }
    Row {
        spacing: Theme.near
        Layout.alignment: Qt.AlignHCenter
        Repeater { model: 3; Rectangle { width: 20; height: 24; radius: 4; color: index < me.lit ? Theme.lamp : Theme.raised } }
    }
    Caption { text: me.text; visible: text; horizontalAlignment: Text.AlignHCenter }
}
