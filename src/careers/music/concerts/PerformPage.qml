// The shows and tours, planned and past, and under them the two ways onto a stage.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    readonly property var shelves: v.performanceListView.fields

    spacing: Theme.low ? Theme.tight : Theme.near

    ShelfTabs { field: shelves.tabButtons }
    Look { field: shelves.page; reuses: false; Layout.fillHeight: true; Layout.leftMargin: Theme.near; Layout.rightMargin: Theme.near }
    Caption {
        visible: v.totalPerfFocusText.active
        text: "Next year's shows take up to <b>" + v.totalPerfFocusText.value + "</b> focus"
        horizontalAlignment: Text.AlignHCenter
    }
    RowLayout {
        spacing: Theme.near
        Layout.margins: Theme.gap; Layout.topMargin: 0; Layout.bottomMargin: Theme.near
        QuietButton { field: v.planBtn; implicitHeight: Theme.touch }
        PrimaryButton { field: v.performNowBtn; implicitHeight: Theme.touch }
    }
}
