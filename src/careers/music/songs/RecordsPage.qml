// The shelves, and under them what they earn and the way to fill the open one.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    readonly property var shelves: v.recordsListView.fields

    spacing: Theme.low ? Theme.tight : Theme.near

    ShelfTabs { field: shelves.tabButtons }
    Look { field: shelves.page; reuses: false; Layout.fillHeight: true; Layout.leftMargin: Theme.near; Layout.rightMargin: Theme.near }
    RowLayout {
        spacing: Theme.near
        Layout.margins: Theme.gap; Layout.topMargin: 0; Layout.bottomMargin: Theme.near
        Figure { label: "Royalties"; field: v.revenueText; Layout.alignment: Qt.AlignVCenter; Layout.leftMargin: Theme.near }
        PrimaryButton { field: v.createSongBtn; implicitHeight: Theme.touch; Layout.fillWidth: false }
        PrimaryButton { field: v.promoteAllSongsBtn; implicitHeight: Theme.touch; Layout.fillWidth: false }
        PrimaryButton { field: v.createAlbumsBtn; implicitHeight: Theme.touch; Layout.fillWidth: false }
    }
}
