// The body, and how its traits grow.
import QtQuick
import QtQuick.Layouts
import Game

Page {
    padding: Theme.gap

    Card { Look { field: v.heightWeightCard } }
    RowLayout {
        Layout.margins: Theme.near; Layout.bottomMargin: 0
        SectionHeader { text: "Traits" }
        Caption { text: "Points"; Layout.fillWidth: false; Layout.rightMargin: Theme.near }
    }
    ColumnLayout {
        spacing: Theme.corner
        Layout.leftMargin: Theme.near; Layout.rightMargin: Theme.near
        Each { field: v.traitsListAdapter }
    }
    Caption { field: v.hintText; horizontalAlignment: Text.AlignHCenter }
    QuietButton { field: v.resetTraitsBtn }
}
