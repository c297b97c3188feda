// The shelves, and under them what they earn and the ways to fill them.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    readonly property var shelves: v.recordsListView.fields

    spacing: Theme.near

    // Four names with their counts only fit in two lines.
    Tabs {
        field: shelves.tabButtons
        labels: field.offers.map(option => option.text.replace(" · ", "<br>"))
        implicitHeight: 56
        Layout.leftMargin: Theme.gap; Layout.rightMargin: Theme.gap
    }
    Look { field: shelves.page; reuses: false; Layout.fillHeight: true; Layout.leftMargin: Theme.near; Layout.rightMargin: Theme.near }
    RowLayout {
        spacing: Theme.near
        Layout.margins: Theme.gap; Layout.topMargin: 0; Layout.bottomMargin: Theme.near
        Figure { label: "Royalties"; field: v.revenueText; Layout.alignment: Qt.AlignVCenter; Layout.leftMargin: Theme.near }
        PrimaryButton { field: v.createSongBtn; implicitHeight: Theme.touch; Layout.fillWidth: false }
    }
    RowLayout {
        spacing: Theme.near
        Layout.margins: Theme.gap; Layout.topMargin: 0; Layout.bottomMargin: Theme.near
        QuietButton { field: v.promoteAllSongsBtn; implicitHeight: Theme.touch }
        QuietButton { field: v.createAlbumsBtn; implicitHeight: Theme.touch }
    }
}
