// One picture, whatever it is made of: an emoji for the world, an icon's name for the controls, a file or a portrait.
import QtQuick
import Game
import "icons.js" as Icons

Item {
    id: me
    property TextField field: null
    property string name: field ? field.value : ""
    property real size: 24
    property color color: field && field.color || Theme.soft
    readonly property string icon: Icons.of(name)
    readonly property bool isFile: name.indexOf(".") > 0 || name.startsWith("image:") || name.startsWith("data:")
    readonly property bool isPortrait: name.startsWith("image://portrait/")

    implicitWidth: size
    implicitHeight: size
    visible: name !== "" && (!field || field.active)

    Text {
        anchors.centerIn: parent
        visible: !me.isFile
        text: me.isFile ? "" : me.icon || me.name
        color: me.color
        font { family: me.icon ? Theme.iconFont : Theme.emojiFont; pixelSize: me.icon ? me.size : me.size * 0.96 }
        Accessible.ignored: true
    }
    Image {
        anchors.fill: parent
        visible: me.isFile
        source: me.isFile ? me.name : ""
        // A portrait is painted with the very pixels that the screen has.
        sourceSize: me.isPortrait ? Qt.size(me.size, me.size) : Qt.size(me.size * 2, me.size * 2)
        fillMode: Image.PreserveAspectFit
    }
}
