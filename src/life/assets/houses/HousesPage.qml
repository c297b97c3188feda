// What is owned above, the estate agent at the thumb.
import QtQuick
import QtQuick.Layouts
import Game

Item {
    implicitHeight: 320

    ColumnLayout {
        visible: v.ownedHouseListAdapter.active
        anchors { fill: parent; topMargin: Theme.near; bottomMargin: Theme.low ? Theme.near : Theme.gap }
        spacing: Theme.near
        RowsOrNote { field: v.ownedHouseListAdapter; picture: "🏡"; note: "No Owned Houses"; Layout.preferredHeight: 0 }
        RowLayout {
            spacing: Theme.near
            Layout.leftMargin: Theme.gap; Layout.rightMargin: Theme.gap
            QuietButton { field: v.rerollHousesBtn; note: v.rerollCostText.value; implicitHeight: Theme.touch }
            PrimaryButton { field: v.buyHouseBtn; icon: "plus"; implicitHeight: Theme.touch }
        }
    }
    Look { field: v.housesLockedPanel; anchors.fill: parent }
}
