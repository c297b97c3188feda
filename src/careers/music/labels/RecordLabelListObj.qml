// A label to ask. Folded open, what it wants and what it gives.
import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    picture: v.icon.value; label: v.nameText.value; caption: v.tierText.value
    Stars { field: v.starContainer }
    details: ColumnLayout {
        spacing: Theme.near
        Each { field: v.requirements }
        Look { field: v.benefits; Layout.topMargin: Theme.near }
    }
    action: "Ask to Sign"
}
