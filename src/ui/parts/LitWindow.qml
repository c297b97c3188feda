// Someone or something at a lit window. Who has died leaves a candle.
import QtQuick
import Game

Item {
    id: me
    property PictureField field: null
    property string picture: field ? field.value : ""
    property string behind: ""           // a second picture, faint, in the room
    property bool alive: true
    property bool lit: alive
    property bool glow: false            // for the one window that a screen is about
    property bool inList: false          // it must not hold up the scrolling
    property real size: 72               // its width; a window is a little taller
    readonly property real sill: Math.max(4, Math.round(size / 72) * 4)
    readonly property real bar: Math.max(2, Math.round(size / 60))

    implicitWidth: size
    implicitHeight: Math.round(size * 7 / 24) * 4

    Image {
        anchors.centerIn: parent
        width: me.size * 3.2; height: width
        visible: me.glow && me.lit
        source: me.glow && me.lit ? "art/light.svg" : ""
        sourceSize: Qt.size(512, 512)
        NumberAnimation on opacity { from: 0; to: 1; duration: Theme.calm }
    }
    // Lit in a list, all windows share one picture: four shapes a row slow down a device that draws without a GPU.
    Image { id: pane; anchors.fill: parent; visible: me.inList && me.lit; source: visible ? "art/pane.svg" : ""; sourceSize: Qt.size(width, height) }
    Light { anchors.fill: parent; visible: !pane.visible; lit: me.lit; radius: Math.min(24, me.size / 7) }
    Picture { name: me.behind; size: me.size * 0.6; opacity: 0.24; x: parent.width - width - me.size * 0.05; y: me.size * 0.22 }
    Rectangle { visible: !pane.visible; x: (parent.width - width) / 2; width: me.bar; height: parent.height; color: Theme.onLight; opacity: 0.16 }
    Rectangle { visible: !pane.visible; y: Math.round(parent.height * 0.34); width: parent.width; height: me.bar; color: Theme.onLight; opacity: 0.16 }
    Picture {
        name: me.alive ? me.picture : "🕯️"
        // A portrait has clear margins: it fills the window, and its shoulders end behind the sill.
        readonly property bool isFace: isPortrait || /\/(hero_(fe)?male_|villain)\d/.test(name)
        size: isFace ? Math.round(me.size * 0.58) * 2 : me.size * 0.78
        later: me.inList && isPortrait
        color: me.lit ? Theme.onLight : Theme.soft
        edgeOn: me.lit ? "light" : "dark"
        opacity: me.lit || !me.alive ? 1 : 0.5
        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: isFace ? -Math.floor(size / 100) : me.sill / 2 }
    }
    Rectangle {
        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: -me.sill / 2 }
        width: me.size + me.sill * 2; height: me.sill
        radius: me.sill / 4
        color: me.lit ? Theme.sill : Theme.line
    }
}
