// Text to read. `story` is for what happens in the life itself.
import QtQuick
import Game

Words {
    property bool story: false
    property bool past: false            // told, and no longer lit

    color: field && field.color ? field.color : past ? Theme.soft : Theme.text
    font.pixelSize: story ? Theme.lead : Theme.body
    lineHeightMode: Text.FixedHeight
    lineHeight: !story ? 24 : Theme.low ? 26 : 28
}
