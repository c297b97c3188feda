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
        Layout.topMargin: Theme.low ? Theme.tight : Theme.gap; Layout.bottomMargin: Theme.low ? Theme.near : Theme.gap
    }
    PrimaryButton { field: v.adoptPetBtn; icon: "plus"; implicitHeight: Theme.touch; Layout.margins: Theme.gap; Layout.topMargin: 0; Layout.bottomMargin: Theme.near }
}
