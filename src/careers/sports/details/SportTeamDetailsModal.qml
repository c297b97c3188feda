import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    tall: true

    Tabs { field: v.tabButtons }
    Item {
        Layout.fillWidth: true; Layout.fillHeight: true
        Layout.leftMargin: -Theme.gap; Layout.rightMargin: -Theme.gap; Layout.topMargin: -Theme.near
        LateLook { field: v.teamPage }
        Rows { field: v.memberList; anchors.fill: parent }
        LateLook { field: v.matchesPage }
    }
    footer: AnswerRow {
        visible: v.playBtn.active
        QuietButton { field: v.skipBtn }
        PrimaryButton { field: v.playBtn; icon: "play" }
    }
}
