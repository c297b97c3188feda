// The dark houses far behind, as many as its width takes.
import QtQuick

Image {
    height: 352
    source: Qt.resolvedUrl("art/street.svg")
    sourceSize: Qt.size(896, 352)
    fillMode: Image.Tile
    asynchronous: true
}
