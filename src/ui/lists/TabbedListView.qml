// Tabs over the list of the one that is open.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    spacing: Theme.near
    Tabs { field: v.tabButtons }
    Look { field: v.page; reuses: false; Layout.fillHeight: true }
}
