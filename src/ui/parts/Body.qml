// Text to read. `story` is for what happens in the life itself.
import QtQuick
import Game

Words {
    property bool story: false
    property bool past: false            // told, and no longer lit

    // In a last line of nothing but small figures, a joiner of no width has the size of all other words. Without it that line
    // would stand closer to the one above.
    text: !field ? "" : /<\/\w+>$/.test(field.value) ? field.value + "&#8288;" : field.value
    color: field && field.color ? field.color : past ? Theme.soft : Theme.text
    font.pixelSize: story ? Theme.lead : Theme.body
    lineHeightMode: Text.FixedHeight
    lineHeight: !story ? 24 : Theme.low ? 26 : 28
}
