// The `details` of a SelectableRow, made only once it is folded open, so that a long list scrolls lightly.
import QtQuick
import QtQuick.Layouts
import Game

Loader {
    default property Component content

    active: parent.visible
    sourceComponent: content
    Layout.fillWidth: true
}
