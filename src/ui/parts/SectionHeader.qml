// Names the part of a screen that follows, and may offer one thing to do with all of it.
import QtQuick
import QtQuick.Layouts
import Game

RowLayout {
    id: me
    property string text: ""
    property string count: ""
    property string action: ""
    signal clicked()

    spacing: Theme.near
    Layout.fillWidth: true
    Accessible.role: Accessible.Heading

    Words { text: me.text; font { pixelSize: Theme.lead; weight: Font.Bold } Layout.fillWidth: false }
    Caption { text: me.count }
    Press {
        visible: me.action
        label: me.action
        implicitWidth: Math.max(Theme.touch, name.implicitWidth)
        // A finger's height, in the room of one line.
        Layout.topMargin: (name.implicitHeight - implicitHeight) / 2; Layout.bottomMargin: Layout.topMargin
        onClicked: me.clicked()
        Words { id: name; anchors { right: parent.right; verticalCenter: parent.verticalCenter } text: me.action; color: parent.accent; font { pixelSize: Theme.caption; weight: Font.DemiBold } }
    }
}
