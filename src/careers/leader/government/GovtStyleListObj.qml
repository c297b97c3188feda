// A style of government, which folds open on its effects.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    spacing: 0
    SelectableRow {
        picture: v.icon.value; label: v.nameText.value; caption: v.descText.value
        tail: Chip { field: v.currentTag; accent: Theme.lamp }
        details: ColumnLayout { spacing: Theme.gap; Each { field: v.effects } }
    }
    QuietButton {
        field: v.buyBtn; icon: "key-variant"; implicitHeight: Theme.touch
        Layout.leftMargin: Theme.gap + Theme.touch + (Theme.narrow ? Theme.gap : Theme.corner); Layout.rightMargin: Theme.gap; Layout.bottomMargin: Theme.near
        Accessible.name: label + " " + v.nameText.plain
    }
}
