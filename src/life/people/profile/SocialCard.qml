// Somebody at their window, and what they have written under it. The window takes the room that the words leave. On a
// phone that lies on its side, it stands beside them.
import QtQuick
import QtQuick.Layouts
import Game

Rectangle {
    id: me
    readonly property color surface: color
    readonly property bool isLow: height < 280

    implicitHeight: 520
    radius: Theme.cornerSheet
    color: Theme.wall
    border { width: 1; color: Theme.line }

    Item {
        id: facade
        x: me.isLow ? me.width - width - Theme.edge : Theme.edge; y: Theme.edge
        width: me.isLow ? 120 : me.width - 2 * Theme.edge
        height: (me.isLow ? me.height : words.y) - 2 * Theme.edge

        Avatar {
            of: v.avatar
            glow: true
            size: Math.max(48, Math.min(264, facade.width, facade.height * 6 / 7 - Theme.gap))
            anchors.centerIn: parent
        }
    }
    GridLayout {
        id: words
        anchors { left: parent.left; right: me.isLow ? facade.left : parent.right; bottom: parent.bottom; margins: me.isLow ? Theme.corner : Theme.edge; bottomMargin: me.isLow ? Math.max(Theme.near, (me.height - height) / 2) : Theme.edge }
        columns: me.isLow ? 2 : 1; columnSpacing: Theme.edge; rowSpacing: me.isLow ? 0 : Theme.gap

        Title { field: v.socialName }
        Body { field: v.description; story: !me.isLow; Layout.columnSpan: words.columns }
        Fact { icon: "briefcase"; text: v.job.value; Layout.columnSpan: words.columns }
        Fact { icon: "school"; text: v.education.value; Layout.columnSpan: words.columns }
        StatMeter { field: v.appearanceSlider; label: "Appearance"; icon: "face"; Layout.row: me.isLow ? 0 : 4; Layout.column: me.isLow ? 1 : 0 }
    }
}
