// The pets, and under them the way to the shelter.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    property color accent: Theme.social
    spacing: 0

    Item {
        implicitHeight: 320
        Layout.fillWidth: true
        Layout.fillHeight: true
        Layout.margins: Theme.gap
        Rows { field: v.ownedPetsAdapter; spacing: Theme.gap; anchors.fill: parent }
        Note { visible: v.noPetsPanel.active; picture: "🐾"; text: v.noPetsPanel.value; anchors.centerIn: parent; width: parent.width }
    }
    QuietButton { field: v.adoptPetBtn; icon: "plus"; Layout.margins: Theme.gap; Layout.topMargin: 0 }
}
