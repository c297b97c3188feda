// News: a dot, or how many.
import QtQuick
import Game

Rectangle {
    property int count: 0
    property bool shown: count > 0

    visible: shown
    implicitWidth: count ? Math.max(20, number.implicitWidth + 10) : 12
    implicitHeight: count ? 20 : 12
    radius: height / 2
    color: Theme.lamp
    border { width: 2; color: Theme.wall }

    Text {
        id: number
        anchors.centerIn: parent
        visible: parent.count
        text: parent.count
        color: Theme.onLight
        font { family: Theme.wordFont; pixelSize: Theme.small; weight: Font.Bold }
    }
}
