import QtQuick
import QtQuick.Layouts
import Game

Press {
    id: me
    readonly property color surface: Theme.raised

    field: v.button
    implicitHeight: column.implicitHeight + 2 * Theme.corner

    Plate {}
    ColumnLayout {
        id: column
        anchors { left: parent.left; right: parent.right; top: parent.top; margins: Theme.corner }
        spacing: Theme.gap
        Look { field: v.teamInfoComponent }
        RowLayout {
            spacing: Theme.tight
            GridLayout {
                columns: Theme.narrow ? 1 : 2  // "View Soccer/Football Team" needs a narrow phone's whole line.
                columnSpacing: Theme.tight; rowSpacing: 2
                Words { text: me.label; font.weight: Font.DemiBold; wrapMode: Text.NoWrap; elide: Text.ElideRight }
                Caption { field: v.upcomingMatchesText; wrapMode: Text.NoWrap; Layout.fillWidth: false }
            }
            Picture { name: "chevron-right" }
        }
    }
}
