// One paragraph of the diary. The story leads, and its figures stand small beneath it. No layout holds them: one measures
// only before the next picture, and the diary finds its place by heights that are right at once.
import QtQuick
import Game

Item {
    implicitHeight: (figures.text ? figures.y + figures.height : story.y + story.height) + (story.text ? Theme.tight : 2)

    Body {
        id: story
        field: v.descText; visible: text; past: !v.isThisYear.value
        x: Theme.room; y: Theme.near
        width: parent.width - 2 * x
    }
    Caption {
        id: figures
        text: v.figuresText.value
        visible: text
        x: Theme.room; y: story.text ? story.y + story.height + 2 : Theme.tight
        width: parent.width - 2 * x
        font.pixelSize: Theme.small
        lineHeightMode: Text.FixedHeight; lineHeight: Theme.edge
        opacity: v.isThisYear.value ? 1 : 0.8
    }
}
