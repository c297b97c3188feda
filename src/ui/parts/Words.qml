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
}
