// News: a dot, or how many.
import QtQuick
import Game

Rectangle {
    property string text: ""
    readonly property string says: /^\d/.test(text) ? text + " new" : "Something new"

    implicitWidth: text ? Math.max(20, number.implicitWidth + 10) : 12
    implicitHeight: text ? 20 : 12
    radius: height / 2
    color: Theme.lamp
    border { width: 2; color: Theme.wall }

    Text {
        id: number
        anchors.centerIn: parent
        text: parent.text
        color: Theme.onLight
        font { family: Theme.wordFont; pixelSize: Theme.small; weight: Font.Bold }
    }
}
