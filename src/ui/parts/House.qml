// The way around the game: a house with a window for each area, and the door to the next year.
import QtQuick
import QtQuick.Layouts
import Game

Rectangle {
    id: me
    property int current: 0
    property int nextAge: 1
    property var news: ({})              // area: how many
    property var locks: ({})             // area: what opens it; it stands there instead of the name
    signal advanced()

    readonly property var areas: [
        { name: "Diary", icon: "book-open-page-variant", accent: Theme.diary },
        { name: "People", icon: "account-multiple", accent: Theme.social },
        { name: "School", icon: "school", accent: Theme.education },
        { name: "Work", icon: "briefcase", accent: Theme.career },
        { name: "Things", icon: "key-variant", accent: Theme.assets },
        { name: "Town", icon: "city", accent: Theme.misc },
        { name: "Skills", icon: "puzzle", accent: Theme.skills },
        { name: "Hobby", icon: "palette", accent: Theme.hobby },
        { name: "Fame", icon: "star", accent: Theme.fame },
        { name: "Trophies", icon: "trophy", accent: Theme.achievement }
    ]

    implicitHeight: 148 + Theme.foot
    implicitWidth: 450
    color: Theme.wall

    Rectangle { width: parent.width; height: 4; color: Theme.raised }
    RowLayout {
        anchors { fill: parent; margins: Theme.near; topMargin: Theme.gap; bottomMargin: Theme.gap + Theme.foot }
        spacing: Theme.tight
        Grid {
            columns: 5
            rowSpacing: 4
            Layout.fillWidth: true
            Repeater {
                model: me.areas
                Press {
                    id: pane
                    readonly property bool open: index === me.current
                    accent: modelData.accent
                    label: modelData.name
                    need: me.locks[label] || ""
                    enabled: !need
                    round: 12
                    width: (me.width - 100) / 5; height: 60
                    Accessible.role: Accessible.PageTab
                    onClicked: me.current = index
                    Rectangle { anchors { fill: parent; leftMargin: 2; rightMargin: 2 } radius: pane.round; color: pane.open ? pane.accent : pane.pressed ? Theme.raised : "transparent" }
                    Picture {
                        anchors { horizontalCenter: parent.horizontalCenter; top: parent.top; topMargin: 8 }
                        name: modelData.icon
                        color: pane.open ? Theme.onLight : pane.enabled ? pane.accent : Theme.soft
                    }
                    Words {
                        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 7 }
                        text: pane.need || pane.label
                        color: pane.open ? Theme.onLight : pane.enabled ? Theme.text : Theme.soft
                        font { pixelSize: Theme.small; weight: pane.open ? Font.Bold : Font.Medium }
                    }
                    Badge { count: me.news[pane.label] || 0; x: parent.width / 2 + 6; y: 2 }
                }
            }
        }
        Press {
            id: door
            label: "Turn " + me.nextAge
            Layout.preferredWidth: 76
            Layout.fillHeight: true
            onClicked: me.advanced()
            Light { anchors.fill: parent; lit: door.enabled; pressed: door.pressed }
            Column {
                anchors.centerIn: parent
                Words { text: "Turn"; color: Theme.onLight; font { pixelSize: Theme.caption; weight: Font.Bold } anchors.horizontalCenter: parent.horizontalCenter }
                Value { text: me.nextAge; big: true; color: Theme.onLight; font.pixelSize: 34; anchors.horizontalCenter: parent.horizontalCenter }
            }
            Rectangle { x: -4; y: parent.height - 6; width: parent.width + 8; height: 6; radius: 2; color: Theme.sill }
        }
    }
}
