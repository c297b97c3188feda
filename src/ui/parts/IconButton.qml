// A control known by its icon alone: close, settings, roll the dice. The label is for who can't see it.
import QtQuick
import Game

Press {
    id: me
    property string icon: ""
    property color color: Theme.soft
    property bool filled: false

    implicitWidth: Theme.touch
    round: width / 2

    Rectangle {
        anchors.fill: parent
        radius: me.round
        visible: me.filled || me.pressed
        color: me.pressed ? Theme.line : Theme.raised
    }
    Picture { anchors.centerIn: parent; name: me.icon; color: me.color }
}
