// The kinds above, the dealer at the thumb.
import QtQuick
import QtQuick.Layouts
import Game

Item {
    implicitHeight: 320

    ColumnLayout {
        visible: v.vehicleListAdapter.active
        anchors { fill: parent; margins: Theme.gap; topMargin: Theme.near; bottomMargin: Theme.low ? Theme.near : Theme.gap }
        spacing: Theme.near
        Tabs { field: v.vehicleTypeToggleGroup }
        RowsOrNote {
            field: v.vehicleListAdapter; picture: v.noEntityContainer.fields.icon.value; note: v.noEntityContainer.fields.labelText.value
            Layout.leftMargin: -Theme.gap; Layout.rightMargin: -Theme.gap
        }
        PrimaryButton { field: v.buyVehicleBtn; icon: "plus"; implicitHeight: Theme.touch }
    }
    Look { field: v.vehiclesLockedPanel; anchors.fill: parent }
}
