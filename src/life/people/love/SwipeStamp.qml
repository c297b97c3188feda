// The verdict that shows on a card while it is dragged.
import QtQuick
import Game

Rectangle {
    property alias text: word.text
    property color ink

    width: word.implicitWidth + 2 * Theme.corner; height: Theme.touch
    radius: Theme.near
    color: Theme.ground
    border { width: 3; color: ink }
    Accessible.ignored: true

    Words { id: word; anchors.centerIn: parent; color: parent.ink; font { pixelSize: Theme.title; weight: Font.ExtraBold; capitalization: Font.AllUppercase } }
}
