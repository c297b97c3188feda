// A line of text.
import QtQuick.Layouts
import Game

RowLayout {
    spacing: Theme.gap
    Picture { field: v.icon; size: 20; Layout.alignment: Qt.AlignTop }
    Body { field: v.text }
}
