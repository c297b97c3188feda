import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    spacing: Theme.near
    Tabs { field: v.tabButtons; implicitHeight: Theme.touch; Layout.margins: Theme.gap; Layout.topMargin: Theme.near; Layout.bottomMargin: 0 }
    RowsOrNote { field: v.rankings; spacing: 0; picture: "📊"; note: "No Rankings. Join a team to see its league." }
}
