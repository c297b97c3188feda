// The pets, and under them the way to the shelter.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    property color accent: Theme.social
    spacing: 0

    RowsOrNote {
        field: v.ownedPetsAdapter; spacing: Theme.gap
        picture: "🐾"; note: v.noPetsPanel.value
        Layout.topMargin: Theme.gap; Layout.bottomMargin: Theme.gap
    }
    QuietButton { field: v.adoptPetBtn; icon: "plus"; Layout.margins: Theme.gap; Layout.topMargin: 0 }
}
