// A lit surface, or the same one in the dark: windows, the primary button and the door are made of it.
import QtQuick
import Game

Rectangle {
    id: me
    property bool lit: true
    property bool pressed: false

    radius: Theme.corner
    color: lit ? Theme.lamp : Theme.line

    // One unit inside the plain edge, because some phones draw a gradient's round corners with steps.
    Rectangle {
        anchors { fill: parent; margins: 1 }
        radius: parent.radius - 1
        gradient: Gradient {
            GradientStop { position: 0; color: !me.lit ? Theme.line : me.pressed ? Theme.lampLow : Theme.lampHigh }
            GradientStop { position: 1; color: me.lit ? Theme.lampLow : Theme.raised }
        }
    }
}
