// The home, what can be done about it, and then who lives there.
import QtQuick
import QtQuick.Layouts
import Game

Item {
    implicitHeight: 320

    Page {
        anchors.fill: parent
        visible: v.currHouseListObj.active
        padding: Theme.gap; spacing: Theme.near
        Look { field: v.currHouseListObj }
        Chip { field: v.kickedTag; icon: "alarm"; accent: Theme.loss }
        RowLayout {
            spacing: Theme.near
            QuietButton { field: v.moveBtn; implicitHeight: Theme.touch; Layout.preferredWidth: 220 }
            QuietButton { field: v.moveOutBtn; danger: true; implicitHeight: Theme.touch; visible: enabled }
        }
        SectionHeader { text: v.householdInfoTag.value; Layout.leftMargin: Theme.near; Layout.topMargin: Theme.gap }
        ColumnLayout {
            spacing: 0
            Look { field: v.playerCard }
            Each { field: v.householdListComponent }
        }
        Caption { field: v.noResidentsText; horizontalAlignment: Text.AlignHCenter }
    }
    ColumnLayout {
        anchors { fill: parent; margins: Theme.gap; bottomMargin: Theme.low ? Theme.near : Theme.gap }
        visible: v.noResidenceText.active
        Item {
            id: place
            Layout.fillWidth: true
            Layout.fillHeight: true
            Note { picture: "⛺"; text: v.noResidenceText.value; room: place.height; anchors.centerIn: parent; width: parent.width - 2 * Theme.edge }
        }
        PrimaryButton { field: v.setResidenceBtn; icon: "home" }
    }
}
