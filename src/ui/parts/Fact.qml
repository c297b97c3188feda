// One line of facts: what it is, and what it comes to, or by how much it changed.
import QtQuick
import QtQuick.Layouts
import Game

RowLayout {
    id: me
    property string icon: ""
    property string text: ""
    property string end: ""
    property real change: 0
    property string unit: ""

    spacing: Theme.gap
    Layout.fillWidth: true
    Accessible.role: Accessible.StaticText

    Picture { name: me.icon; size: 20; Layout.alignment: Qt.AlignTop }
    Body { text: me.text.replace(/:$/, "") }
    Words { text: me.end; visible: text; font.weight: Font.Bold; Layout.fillWidth: false; Layout.alignment: Qt.AlignTop }
    Change { value: me.change; unit: me.unit; visible: value; Layout.alignment: Qt.AlignTop }
}
