// A word about somebody or something: "Mother", "Haunted". It tells; it is not pressed.
import QtQuick
import QtQuick.Layouts
import Game

Rectangle {
    id: me
    property TextField field: null
    property string text: field ? field.value : ""
    property string icon: ""
    property color iconColor: accent
    property real iconRotation: 0
    property color accent: field && field.color || Theme.soft

    visible: text !== "" && (!field || field.active)
    implicitWidth: row.implicitWidth + 20
    implicitHeight: 28
    radius: 14
    Accessible.role: Accessible.StaticText
    color: Qt.colorEqual(Theme.surfaceOf(me), Theme.raised) ? Theme.wall : Theme.raised

    RowLayout {
        id: row
        anchors.centerIn: parent
        width: Math.min(implicitWidth, parent.width - 20)
        spacing: Theme.tight
        Picture { name: me.icon; tells: !/[a-z]{2}/i.test(me.text.replace(/<[^>]*>/g, "")); size: 16; color: me.iconColor; rotation: me.iconRotation }
        Words { text: me.text; color: me.accent; wrapMode: Text.NoWrap; elide: Text.ElideRight; font { pixelSize: Theme.small; weight: Font.DemiBold } }
    }
}
