// The score, the field and the last play stay in sight; the teams scroll between them and the controls.
import QtQuick
import QtQuick.Layouts
import Game

Rectangle {
    id: me
    readonly property color accent: v.bkg.color || Theme.hobby
    readonly property var ours: v.ourTeam.fields
    readonly property var theirs: v.theirTeam.fields

    color: Theme.ground
    implicitWidth: 450; implicitHeight: 900
    Accessible.role: Accessible.Dialog
    Keys.onBackPressed: if (v.closeBtn.active) leave.click()

    component Squad: ColumnLayout {
        property alias field: members.field
        spacing: 0
        Layout.preferredWidth: 100; Layout.alignment: Qt.AlignTop
        Each { id: members }
    }

    MouseArea { anchors.fill: parent }
    ColumnLayout {
        anchors { top: parent.top; bottom: parent.bottom; horizontalCenter: parent.horizontalCenter; topMargin: Theme.head; bottomMargin: Theme.foot }
        width: Math.min(me.width, Theme.widest)
        spacing: 0

        RowLayout {
            spacing: 0
            Layout.leftMargin: Theme.edge; Layout.rightMargin: Theme.near; Layout.minimumHeight: Theme.touch
            Caption { field: v.titleText; font.weight: Font.DemiBold; wrapMode: Text.NoWrap; elide: Text.ElideRight }
            IconButton { field: v.matchSettingsBtn; icon: "tune" }
            IconButton { field: v.actionsBtn; icon: "view-grid" }
            IconButton { field: v.skipBtn; icon: "skip-next" }
        }
        RowLayout {
            Layout.leftMargin: Theme.near; Layout.rightMargin: Theme.near
            Look { field: v.ourTeam; Layout.preferredWidth: 100 }
            ColumnLayout {
                spacing: Theme.tight
                Layout.fillWidth: false; Layout.preferredWidth: Theme.narrow ? 150 : 190
                Value {
                    big: true; text: `${me.ours.teamScoreText.value}<font color="${Theme.soft}"> : </font><font color="${Theme.text}">${me.theirs.teamScoreText.value}</font>`
                    horizontalAlignment: Text.AlignHCenter; wrapMode: Text.NoWrap; Layout.fillWidth: true
                    font.pixelSize: Theme.narrow ? Theme.display - Theme.tight : Theme.display + Theme.near
                }
                Meter { field: v.timeLeftSlider; label: "Time left"; tone: me.accent; implicitHeight: Theme.tight; Layout.leftMargin: Theme.room; Layout.rightMargin: Theme.room }
                Caption { field: v.roundText; horizontalAlignment: Text.AlignHCenter; font.pixelSize: Theme.small }
            }
            Look { field: v.theirTeam; Layout.preferredWidth: 100 }
        }
        Pitch { field: v.distanceSlider; court: v.isCourt.value; Layout.topMargin: Theme.low ? Theme.tight : Theme.near }
        Press {
            field: v.matchLogBtn
            implicitHeight: Theme.low ? Theme.touch : 72
            Layout.fillWidth: true; Layout.leftMargin: Theme.edge; Layout.rightMargin: Theme.edge
            RowLayout {
                anchors.fill: parent
                Words { field: v.lastLogText; maximumLineCount: Theme.low ? 2 : 3; elide: Text.ElideRight; font.pixelSize: Theme.caption }
                Picture { name: "chevron-down"; rotation: v.matchLogListAdapter.active ? 180 : 0 }
            }
        }
        Card {
            padding: 0
            Layout.fillHeight: true; Layout.leftMargin: Theme.near; Layout.rightMargin: Theme.near
            Loader {
                active: v.matchLogListAdapter.active; visible: active
                Layout.fillWidth: true; Layout.fillHeight: true; Layout.margins: Theme.gap
                sourceComponent: Rows { field: v.matchLogListAdapter; Component.onCompleted: positionViewAtEnd() }
            }
            Page {
                visible: !v.matchLogListAdapter.active
                padding: 0; spacing: Theme.near
                Layout.margins: Theme.narrow ? Theme.tight : Theme.near; Layout.topMargin: Theme.gap; Layout.bottomMargin: Theme.gap
                RowLayout {
                    spacing: Theme.narrow ? Theme.tight : Theme.gap
                    Squad { field: me.ours.teamMembersAdapter }
                    Squad { field: me.theirs.teamMembersAdapter }
                }
                ColumnLayout {
                    spacing: Theme.near
                    Layout.leftMargin: 6; Layout.rightMargin: 6
                    Versus { label: "Team Synergy"; ours: me.ours.teamSynergySlider.value; theirs: me.theirs.teamSynergySlider.value; to: 100 }
                    Versus { label: "Offense Rating"; ours: me.ours.offenseSlider.value; theirs: me.theirs.offenseSlider.value }
                    Versus { label: "Defense Rating"; ours: me.ours.defenseSlider.value; theirs: me.theirs.defenseSlider.value }
                }
            }
        }
        RowLayout {
            visible: v.effortSlider.active
            spacing: Theme.edge
            Layout.leftMargin: Theme.edge; Layout.rightMargin: Theme.edge; Layout.topMargin: Theme.low ? Theme.near : Theme.gap
            Slider { field: v.effortSlider; label: "Effort"; Layout.preferredWidth: 100 }
            Slider { field: v.aggressionSlider; label: "Aggression"; Layout.preferredWidth: 100 }
        }
        RowLayout {
            spacing: Theme.edge
            Layout.margins: Theme.edge; Layout.topMargin: v.effortSlider.active ? 0 : Theme.gap; Layout.bottomMargin: Theme.low ? Theme.near : Theme.corner
            Toggle { field: v.matchAutoToggle; label: "Auto"; Layout.fillWidth: false; Layout.preferredWidth: 108 }
            QuietButton { field: v.pauseBtn; icon: "pause" }
            PrimaryButton { field: v.nextBtn; icon: "play"; label: Theme.narrow ? field.value.replace(/ \(.*/, "") : field.value }
            PrimaryButton { id: leave; field: v.closeBtn }
        }
    }
}
