// A control known by its icon alone: close, settings, roll the dice. The label is for who can't see it.
import QtQuick
import QtQuick.Layouts
import Game
import "icons.js" as Icons

Press {
    id: me
    property string icon: ""
    property color color: Theme.soft
    property bool filled: false
    property int inset: 0                // by how much it looks smaller than a finger needs it; its layout gets that room back
    property bool busy: false            // what it started still runs

    implicitWidth: Theme.touch
    Layout.margins: -inset
    round: width / 2
    activeFocusOnTab: enabled || need !== "" || activeFocus      // a dimmed one has nothing else to tell
    Accessible.name: label || Icons.deeds[icon] || ""

    Rectangle {
        anchors { fill: parent; margins: me.inset }
        radius: width / 2
        visible: me.filled || me.pressed
        color: me.pressed ? Theme.line : Theme.raised
    }
    Picture { anchors.centerIn: parent; name: me.icon; color: me.color; opacity: me.enabled ? 1 : 0.4 }
    Loader {
        anchors.fill: parent
        active: me.busy
        sourceComponent: Item {
            id: dot
            visible: false
            Timer { interval: 200; running: true; onTriggered: dot.visible = true }      // What is over by then leaves no speck.
            RotationAnimation on rotation { running: dot.visible; from: 0; to: 360; duration: 1200; loops: Animation.Infinite }
            Rectangle { x: parent.width / 2 - 3; y: 2; width: 6; height: 6; radius: 3; color: Theme.lamp }
        }
    }
}
