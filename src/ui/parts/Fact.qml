// One line of facts: what it is, and what it comes to.
import QtQuick
import QtQuick.Layouts
import Game

RowLayout {
    id: me
    property string icon: ""
    property string text: ""
    property string end: ""

    spacing: Theme.gap
    Layout.fillWidth: true
    Accessible.role: Accessible.StaticText

    Picture { name: me.icon; size: 20; Layout.alignment: Qt.AlignTop }
    Body { text: me.text.replace(/:$/, "") }
    Words { text: me.end; visible: text; font.weight: Font.Bold; Layout.fillWidth: false; Layout.alignment: Qt.AlignTop }
}
