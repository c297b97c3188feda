// One paragraph of the diary. The story leads, and its figures stand small beneath it.
import QtQuick
import Game

Item {
    implicitHeight: lines.implicitHeight + (v.descText.value ? Theme.gap : 6)

    Column {
        id: lines
        x: Theme.room; y: v.descText.value ? Theme.near : Theme.tight
        width: parent.width - 2 * x
        spacing: 2

        Body { field: v.descText; visible: text; past: !v.isThisYear.value; width: parent.width }
        Caption {
            text: v.figuresText.value
            visible: text
            width: parent.width
            font.pixelSize: Theme.small
            lineHeightMode: Text.FixedHeight; lineHeight: Theme.edge
            opacity: v.isThisYear.value ? 1 : 0.8
        }
    }
}
