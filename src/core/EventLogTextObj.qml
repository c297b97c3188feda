// One paragraph of the diary.
import QtQuick
import Game

Item {
    implicitHeight: words.implicitHeight + Theme.gap

    Body {
        id: words
        field: v.descText
        past: !v.isThisYear.value
        x: Theme.room; y: Theme.near
        width: parent.width - 2 * x
    }
}
