// The dark houses far behind, as many as its width takes. It is painted only once it is `active`.
import QtQuick
import Game

Image {
    property bool active: true

    height: 352
    source: active ? Qt.resolvedUrl("art/street.svg") : ""
    sourceSize: Qt.size(896, 352)
    fillMode: Image.Tile
    asynchronous: true
    opacity: status === Image.Ready ? 1 : 0
    Behavior on opacity { NumberAnimation { duration: Theme.calm } }
}
