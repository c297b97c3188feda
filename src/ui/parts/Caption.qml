// What is good to know, but second to read.
import QtQuick
import Game

Words {
    color: field && field.color || Theme.soft
    font.pixelSize: Theme.caption
}
