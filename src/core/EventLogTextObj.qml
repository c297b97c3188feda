// One paragraph of the diary.
import QtQuick
import Game

Item {
    implicitHeight: words.implicitHeight + Theme.gap

    Body {
        id: words
        field: v.descText
        text: field.value.replace(/:<\/i> /g, ":</i>\u00a0")  // A change stays on the line of its label.
        past: !v.isThisYear.value
        x: Theme.room; y: Theme.near
        width: parent.width - 2 * x
    }
}
