// The kinds above, the dealer at the thumb.
import QtQuick
import QtQuick.Layouts
import Game

Item {
    implicitHeight: 320

    ColumnLayout {
        anchors { fill: parent; margins: Theme.gap; topMargin: Theme.near; bottomMargin: Theme.low ? Theme.near : Theme.gap }
        spacing: Theme.near
        Tabs { field: v.vehicleTypeToggleGroup }
        Item {
            Layout.fillWidth: true
            Layout.fillHeight: true
            Rows { field: v.vehicleListAdapter; anchors.fill: parent }
            Look { field: v.noEntityContainer; anchors.centerIn: parent; width: parent.width }
        }
        PrimaryButton { field: v.buyVehicleBtn; icon: "plus"; implicitHeight: Theme.touch }
    }
    Look { field: v.vehiclesLockedPanel; anchors.fill: parent }
}
