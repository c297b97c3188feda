// On or off, at once.
import QtQuick
import QtQuick.Layouts
import Game

Press {
    id: me
    property bool on: field ? field.value : false
    switches: true
    property string caption: ""

    implicitHeight: Math.max(56, words.implicitHeight + Theme.corner)
    Layout.fillWidth: true
    onClicked: {
        if (field) field.value = !on
        else on = !on
    }
    Accessible.role: Accessible.CheckBox
    Accessible.checked: on

    RowLayout {
        anchors.fill: parent
        spacing: Theme.corner
        ColumnLayout {
            id: words
            spacing: 2
            Words { text: me.label; color: me.enabled ? Theme.text : Theme.soft; font.weight: Font.Medium }
            Caption { text: me.enabled ? me.caption : me.need; visible: text }
        }
        Rectangle {
            implicitWidth: 52; implicitHeight: 32; radius: 16
            color: !me.enabled ? "transparent" : me.on ? me.accent : Theme.line
            border { width: me.enabled ? 0 : 1; color: Theme.line }
            Rectangle {
                x: me.on ? 24 : 4; y: 4; width: 24; height: 24; radius: 12
                color: !me.enabled ? Theme.line : me.on ? Theme.onLight : Theme.text
                Behavior on x { NumberAnimation { duration: Theme.quick } }
            }
        }
    }
}
