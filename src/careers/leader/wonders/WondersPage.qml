// What is being built, and what stands.
import QtQuick.Layouts
import Game

Page {
    padding: Theme.gap; spacing: Theme.near

    Look { field: v.wonderConstructionObj }
    SectionHeader { text: "Wonders"; count: v.wondersListAdapter.value + " of 9"; Layout.margins: Theme.near; Layout.bottomMargin: 0 }
    Each { field: v.wondersListAdapter }
    Note { visible: v.wondersListAdapter.value === 0; picture: "🏛️"; text: "No wonders yet. The postcards are blank."; Layout.topMargin: Theme.low ? 0 : Theme.corner }
}
