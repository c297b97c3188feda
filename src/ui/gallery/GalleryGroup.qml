// Some parts of the gallery under their names.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    property string text

    spacing: Theme.gap
    Layout.fillWidth: true
    Caption { text: parent.text }
}
