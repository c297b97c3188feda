// Somebody at their window, and what they have written under it. The window takes the room that the words leave, if that
// is enough. On a phone that lies on its side, it stands beside them.
import QtQuick
import QtQuick.Layouts
import Game

Rectangle {
    id: me
    readonly property color surface: color
    readonly property bool isNarrow: width < 440
    readonly property bool isLow: height < (isNarrow ? 310 : 280)
    readonly property bool isBeside: isLow && !isNarrow
    readonly property bool isAbove: !isBeside && (!isLow || height - words.height >= 88)

    implicitHeight: 520
    radius: Theme.cornerSheet
    color: Theme.wall
    border { width: 1; color: Theme.line }

    Item {
        id: facade
        visible: me.isBeside || me.isAbove
        x: me.isBeside ? me.width - width - Theme.edge : Theme.edge; y: me.isLow && me.isAbove ? Theme.near : Theme.edge
        width: !me.isBeside ? me.width - 2 * Theme.edge : Theme.lies ? 120 : Math.min(120, me.height * 2 / 3)
        height: (me.isBeside ? me.height : words.y) - 2 * y

        Avatar {
            of: v.avatar
            glow: true
            size: Math.max(48, Math.min(264, facade.width, facade.height * 6 / 7 - Theme.gap))
            anchors.centerIn: parent
        }
    }
    GridLayout {
        id: words
        anchors { left: parent.left; right: me.isBeside ? facade.left : parent.right; bottom: parent.bottom; margins: me.isLow ? Theme.corner : Theme.edge; bottomMargin: me.isAbove ? anchors.margins : Math.max(Theme.near, (me.height - height) / 2) }
        columns: me.isLow ? 2 : 1; columnSpacing: Theme.edge; rowSpacing: me.isLow ? 0 : Theme.gap

        Title { id: name; field: v.socialName; Layout.fillWidth: !me.isLow }
        Body { field: v.description; story: !me.isLow; Layout.columnSpan: words.columns }
        Fact { icon: "briefcase"; text: v.job.value; Layout.columnSpan: words.columns }
        Fact { icon: "school"; text: v.education.value; Layout.columnSpan: words.columns }
        StatMeter {
            field: v.appearanceSlider; label: "Appearance"; icon: "face"
            compact: me.isLow && words.width - name.implicitWidth < 160      // A long name leaves the word no room.
            spacing: me.isLow ? 2 : 6
            Layout.row: me.isLow ? 0 : 4; Layout.column: me.isLow ? 1 : 0
            Layout.bottomMargin: !me.isLow ? 0 : Theme.lies ? Theme.near : Theme.tight
        }
    }
}
