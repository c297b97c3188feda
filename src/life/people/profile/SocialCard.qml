// Somebody at their window, and what they have written under it. The window takes the room that the words leave.
import QtQuick
import QtQuick.Layouts
import Game

Rectangle {
    readonly property color surface: color

    implicitHeight: 520
    radius: Theme.cornerSheet
    color: Theme.wall
    border { width: 1; color: Theme.line }

    Item {
        id: facade
        anchors { left: parent.left; right: parent.right; top: parent.top; bottom: words.top; margins: Theme.edge }

        Avatar {
            of: v.avatar
            glow: true
            size: Math.max(48, Math.min(264, facade.height * 6 / 7 - Theme.gap))
            anchors.centerIn: parent
        }
    }
    ColumnLayout {
        id: words
        anchors { left: parent.left; right: parent.right; bottom: parent.bottom; margins: Theme.edge }
        spacing: Theme.gap

        Title { field: v.socialName }
        Body { field: v.description; story: true }
        Fact { icon: "briefcase"; text: v.job.value }
        Fact { icon: "school"; text: v.education.value }
        StatMeter { field: v.appearanceSlider; label: "Appearance"; icon: "face" }
    }
}
