import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    tall: true

    Tabs { field: v.tabButtons }
    Item {
        Layout.fillWidth: true; Layout.fillHeight: true
        LateLook { field: v.teamPage }
        Rows { field: v.memberList; anchors { fill: parent; leftMargin: -Theme.gap; rightMargin: -Theme.gap } }
        LateLook { field: v.matchesPage }
    }
    footer: RowLayout {
        visible: v.playBtn.active
        spacing: Theme.near
        QuietButton { field: v.skipBtn }
        PrimaryButton { field: v.playBtn; icon: "play" }
    }
}
