// A word about somebody or something: "Mother", "Haunted". It tells; it is not pressed.
import QtQuick
import QtQuick.Layouts
import Game

Rectangle {
    id: me
    property TextField field: null
    property string text: field ? field.value : ""
    property string icon: ""
    property color accent: field && field.color || Theme.soft

    visible: text !== "" && (!field || field.active)
    implicitWidth: row.implicitWidth + 20
    implicitHeight: 28
    radius: 14
    color: Theme.raised

    RowLayout {
        id: row
        anchors.centerIn: parent
        spacing: Theme.tight
        Picture { name: me.icon; size: 16; color: me.accent }
        Words { text: me.text; color: me.accent; font { pixelSize: Theme.small; weight: Font.DemiBold } }
    }
}
