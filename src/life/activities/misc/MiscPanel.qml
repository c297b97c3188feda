// Four rows of three tiles. Ending the life stands apart from them, unlit, at the very end.
import QtQuick
import QtQuick.Layouts
import Game

Page {
    padding: Theme.gap; spacing: Theme.near

    Repeater {
        model: [
            { name: "Going Out", tiles: [v.moviesBtn, v.clubbingBtn, v.travelBtn] },
            { name: "Body", tiles: [v.hospitalBtn, v.plasticSurgeryBtn, v.customizeAvatarBtn] },
            { name: "Papers", tiles: [v.drivingTestBtn, v.nameChangeBtn, v.genderSwapBtn] },
            { name: "The Wide World", tiles: [v.emigrateBtn, v.heirloomsBtn, v.socialMediaBtn] },
        ]
        ColumnLayout {
            id: group
            required property var modelData
            spacing: 6
            Caption { text: group.modelData.name; font.weight: Font.DemiBold; leftPadding: Theme.near; Accessible.role: Accessible.Heading }
            RowLayout {
                spacing: Theme.near
                Repeater {
                    model: 3
                    Look { field: group.modelData.tiles[index]; Layout.preferredWidth: 100; Layout.fillHeight: true }
                }
            }
        }
    }
    QuietButton { field: v.endLifeBtn; Layout.fillWidth: false; Layout.alignment: Qt.AlignHCenter; Layout.topMargin: 2 * Theme.room }
}
