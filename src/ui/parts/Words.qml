// What all texts share. The text comes from a screen's field, or is set.
import QtQuick
import QtQuick.Layouts
import Game

Text {
    property TextField field: null

    text: field ? field.value : ""
    visible: !field || field.active
    color: field && field.color || Theme.text
    textFormat: Text.StyledText
    wrapMode: Text.Wrap
    font { family: Theme.wordFont; pixelSize: Theme.body }
    Layout.fillWidth: true
    // Where such words get more room, Qt only moves them along, by parts of a pixel. Unless the screen's scale is 100 %, it
    // then misses some of their letters.
    onWidthChanged: if (horizontalAlignment !== Text.AlignLeft) forceLayout()
}
