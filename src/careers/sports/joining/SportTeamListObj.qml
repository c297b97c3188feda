import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    readonly property string team: v.teamInfo.fields.teamNameText.plain

    Card {
        color: Theme.ground; spacing: Theme.near
        Layout.bottomMargin: Theme.near
        Look { field: v.teamInfo }
        RowLayout {
            spacing: 0
            Words { field: v.rateText; font.pixelSize: Theme.caption }
            IconButton { field: v.expandBtn; icon: "chevron-down"; label: `${more.open ? "Hide" : "Show"} what ${team} asks`; rotation: 180 * more.amount }
            QuietButton {
                field: v.selectBtn
                implicitHeight: Theme.touch; Layout.fillWidth: false; Layout.preferredWidth: 104
                Accessible.name: label + " " + team
            }
        }
        Unfolding { id: more; open: v.isExpanded.value; moves: false; Optional { active: more.open; sourceComponent: Body { field: v.requirementsText } Layout.fillWidth: true } }
    }
}
