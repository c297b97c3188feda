// What a pressable lies on: raised when it can be pressed, lighter under the finger, an outline while it is locked.
import QtQuick
import Game

Rectangle {
    readonly property Item press: parent

    anchors.fill: parent
    radius: press.round
    color: !press.enabled ? "transparent" : press.pressed ? Theme.line : Theme.raised
    border { width: press.enabled ? 0 : 1; color: Theme.line }
}
