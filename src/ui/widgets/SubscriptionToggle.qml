// What it is and costs beside its switch, and under that what it is good for.
import QtQuick
import QtQuick.Layouts
import Game

Card {
    padding: Theme.gap
    RowLayout {
        spacing: Theme.gap
        Accessible.role: Accessible.StaticText       // read with its switch
        IconTile { field: v.icon; Layout.alignment: Qt.AlignTop; Layout.topMargin: Theme.tight }
        ColumnLayout {
            spacing: 0
            Toggle { field: v.toggleHelper; label: v.labelText.value; caption: v.costText.value }
            Look { field: v.statGainContainer; Accessible.ignored: v.gainsText.value !== "" }
            Caption { field: v.gainsText; visible: text; Layout.topMargin: Theme.tight }
        }
    }
}
