// The background is only a wash, whatever its colour, so that the words on it stay easy to read.
import QtQuick
import Game

Rectangle {
    id: me
    readonly property color from: v.bkg.color || "transparent"
    readonly property color to: v.gradient.color || from

    radius: parent && parent.round || Theme.corner
    color: "transparent"
    border { width: 2; color: v.border.color || Theme.line }

    Rectangle {
        anchors { fill: parent; margins: 1 }
        z: -1
        radius: me.radius - 1
        gradient: Gradient {
            GradientStop { position: 0; color: Theme.tint(me.from, me.from.a * 0.24) }
            GradientStop { position: 1; color: Theme.tint(me.to, me.to.a * 0.24) }
        }
    }
}
