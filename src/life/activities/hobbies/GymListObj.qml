// A gym, its fee, and how much a year there is worth.
import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    picture: v.icon.value
    label: v.nameText.value; caption: v.multiplierText.value
    Caption { field: v.costText }
    RowLayout {
        spacing: Theme.near
        Stars { field: v.starContainer; size: 14 }
        Caption { field: v.sizeText; font.pixelSize: Theme.small }
    }
}
