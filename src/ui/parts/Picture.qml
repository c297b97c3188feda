// One picture, whatever it is made of: an emoji for the world, an icon's name for the controls, a file or a portrait.
import QtQuick
import Game
import "icons.js" as Icons

Item {
    id: me
    property PictureField field: null
    property string name: field ? field.value : ""
    property real size: 24
    property bool later: false           // is painted on another thread, and appears a frame or two later
    property color color: field && field.color || Theme.soft
    property string edgeOn: ""           // "light" or "dark": an emoji gets the edge that it needs on such a ground
    property bool tells: false           // it stands for a word, so a screen reader names it
    property string says: tells ? Icons.thingOf(name) : ""
    readonly property string icon: Icons.of(checked(name))
    readonly property bool isFile: isAddress(name)
    readonly property bool isPortrait: name.startsWith("image://portrait/")
    readonly property bool isPainted: isEmoji(name)
    readonly property int paintedSize: Math.round(size * 1.5)

    // Whatever paints asks these itself. When the name changes, the properties above lag behind for a moment, and an
    // icon's name or a portrait's address would first be painted as an emoji.
    function isAddress(name) { return name.indexOf(".") > 0 || name.startsWith("image:") || name.startsWith("data:") }
    function isEmoji(name) { return name !== "" && !isAddress(name) && !Icons.of(name) }
    function addressOf(emoji) { return `image://emoji/${edgeOn || "bare"}/${Theme.emojiFont}/${encodeURIComponent(emoji)}` }

    // Only a ui::Picture looks keys up. One that is written into a look would be drawn as its letters.
    function checked(name) {
        if (/^[a-z][\w-]*$/.test(name) && !Icons.of(name))
            console.warn(`"${name}" is no icon of icons.js. Write the emoji itself, or give the key to a ui::Picture.`)
        return name
    }

    implicitWidth: size
    implicitHeight: size
    visible: name !== "" && (!field || field.active)

    Text {
        anchors.centerIn: parent
        visible: text !== ""
        text: me.icon
        color: me.color
        font { family: Theme.iconFont; pixelSize: me.size }
        Accessible.ignored: true
    }
    Image {
        id: image
        anchors.centerIn: parent
        width: me.isPainted ? me.paintedSize : me.width
        height: me.isPainted ? width : me.height
        visible: me.isFile || me.isPainted
        source: me.isEmoji(me.name) ? me.addressOf(me.name) : me.isAddress(me.name) ? me.name : ""
        // What is painted has the very pixels that the screen has.
        sourceSize: me.isPainted ? Qt.size(width, width) : me.isPortrait ? Qt.size(me.size, me.size) : Qt.size(me.size * 2, me.size * 2)
        fillMode: Image.PreserveAspectFit
        asynchronous: me.later
    }
    // Qt reports a picture that is broken, and a neutral one stands in.
    Loader {
        active: image.status === Image.Error
        anchors.centerIn: parent
        sourceComponent: Image {
            source: me.addressOf("🖼️")
            sourceSize: Qt.size(width, width)
            width: me.paintedSize; height: width
        }
    }
}
