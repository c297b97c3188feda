// The score, the field and the last play stay in sight; the teams scroll between them and the controls, or beside them
// on a phone that lies on its side.
import QtQuick
import QtQuick.Layouts
import Game

Rectangle {
    id: me
    readonly property color accent: v.bkg.color || Theme.hobby
    readonly property var ours: v.ourTeam.fields
    readonly property var theirs: v.theirTeam.fields
    readonly property Press lit: v.closeBtn.active ? leave : v.pauseBtn.active ? pause : next
    readonly property bool lies: Theme.lies
    readonly property bool tight: Theme.narrow || lies
    readonly property int fieldWidth: lies ? 308 : -1      // and that of the sliders under it

    function pressLit(event) { if (lit.visible && lit.enabled && !event.isAutoRepeat) lit.click() }

    color: Theme.ground
    implicitWidth: 450; implicitHeight: 900
    Accessible.role: Accessible.Dialog
    Keys.onBackPressed: if (v.closeBtn.active) leave.click()
    Keys.onEscapePressed: if (v.closeBtn.active) leave.click()
    Keys.onReturnPressed: event => pressLit(event)
    Keys.onEnterPressed: event => pressLit(event)
    // The keyboard stays where one of them takes another's place.
    onLitChanged: if ([next, pause].some(button => button.activeFocus)) lit.forceActiveFocus()

    component Squad: ColumnLayout {
        required property var team
        spacing: 0
        Accessible.role: Accessible.Grouping
        Accessible.name: team.crest.fields.teamName.value
        Layout.preferredWidth: 100; Layout.alignment: Qt.AlignTop
        Each { field: parent.team.teamMembersAdapter }
    }

    MouseArea { anchors.fill: parent }
    ColumnLayout {
        anchors { top: parent.top; bottom: parent.bottom; horizontalCenter: parent.horizontalCenter; topMargin: Theme.head; bottomMargin: Theme.foot }
        width: Math.min(me.width, me.lies ? 1.25 * Theme.widest : Theme.widest)
        spacing: 0

        GridLayout {
            columns: 2; columnSpacing: 0; rowSpacing: 0
            RowLayout {
                spacing: 0
                Layout.column: me.lies ? 1 : 0
                Layout.leftMargin: Theme.edge; Layout.rightMargin: Theme.near; Layout.minimumHeight: Theme.touch
                Caption { field: v.titleText; font.weight: Font.DemiBold; wrapMode: Text.NoWrap; elide: Text.ElideRight }
                Press {
                    field: v.speedBtn; label: `Speed: ${field.value}`
                    implicitWidth: 68
                    Row {
                        anchors.centerIn: parent; spacing: 2
                        Picture { name: "fast-forward"; size: 18; anchors.verticalCenter: parent.verticalCenter }
                        Caption { text: v.speedBtn.value; font.weight: Font.DemiBold; wrapMode: Text.NoWrap }
                    }
                }
                IconButton { field: v.matchSettingsBtn; icon: "tune" }
                IconButton { field: v.actionsBtn; icon: "view-grid" }
                IconButton { field: v.skipBtn; icon: "skip-next" }
            }
            ColumnLayout {
                spacing: 0
                Layout.row: me.lies ? 0 : 1; Layout.rowSpan: me.lies ? 2 : 1
                Layout.fillWidth: !me.lies; Layout.preferredWidth: me.fieldWidth
                RowLayout {
                    Layout.leftMargin: Theme.near; Layout.rightMargin: Theme.near
                    Look { field: v.ourTeam; Layout.preferredWidth: 100 }
                    ColumnLayout {
                        spacing: Theme.tight
                        Layout.fillWidth: false; Layout.preferredWidth: me.lies ? 130 : Theme.narrow ? 150 : 190
                        Value {
                            big: true; text: `${me.ours.teamScoreText.value}<font color="${Theme.soft}"> : </font><font color="${Theme.text}">${me.theirs.teamScoreText.value}</font>`
                            horizontalAlignment: Text.AlignHCenter; wrapMode: Text.NoWrap; fontSizeMode: Text.HorizontalFit; Layout.fillWidth: true
                            font.pixelSize: me.tight ? Theme.display - Theme.tight : Theme.display + Theme.near
                        }
                        Meter { field: v.timeLeftSlider; label: "Time left"; tone: v.isTense.value ? Theme.lamp : me.accent; implicitHeight: Theme.tight; Layout.leftMargin: Theme.room; Layout.rightMargin: Theme.room }
                        RowLayout {
                            Layout.leftMargin: me.lies ? Theme.tight : Theme.narrow ? Theme.gap : Theme.room; Layout.rightMargin: Layout.leftMargin
                            Caption { field: v.roundText; font.pixelSize: Theme.small; wrapMode: Text.NoWrap }
                            Words {
                                field: v.clockText; color: v.isTense.value ? Theme.lamp : Theme.text
                                font { pixelSize: Theme.caption; weight: Font.Bold } wrapMode: Text.NoWrap
                                horizontalAlignment: Text.AlignRight; Layout.fillWidth: false; Layout.preferredWidth: 42
                            }
                        }
                    }
                    Look { field: v.theirTeam; Layout.preferredWidth: 100 }
                }
                Pitch {
                    field: v.distanceSlider; court: v.isCourt.value
                    Layout.topMargin: Theme.low ? Theme.tight : Theme.near
                    Layout.preferredHeight: me.height < 320 ? 76 : implicitHeight
                    Rectangle {
                        visible: call.text !== ""
                        anchors.horizontalCenter: parent.horizontalCenter
                        width: call.implicitWidth + 2 * Theme.corner; height: call.implicitHeight + Theme.near
                        radius: height / 2; color: Theme.ground
                        scale: visible ? 1 : 0.6
                        Behavior on scale { NumberAnimation { duration: Theme.calm; easing.type: Easing.OutBack } }
                        Value { id: call; field: v.callText; big: true; font.pixelSize: Theme.low ? Theme.lead : Theme.title; wrapMode: Text.NoWrap; anchors.centerIn: parent }
                    }
                }
                Press {
                    field: v.matchLogBtn
                    implicitHeight: me.lies ? 56 : Theme.low ? Theme.touch : 72
                    Layout.fillWidth: true; Layout.leftMargin: Theme.edge; Layout.rightMargin: Theme.edge
                    RowLayout {
                        anchors.fill: parent
                        // Of a fixed size, so that a new play lays nothing else out anew.
                        Item {
                            Layout.fillWidth: true; Layout.fillHeight: true
                            Column {
                                width: parent.width; anchors.verticalCenter: parent.verticalCenter; spacing: 2
                                Caption { text: v.previousLogText.plain; visible: !Theme.low && text !== ""; width: parent.width; textFormat: Text.PlainText; wrapMode: Text.NoWrap; elide: Text.ElideRight; font.pixelSize: Theme.small }
                                Words { field: v.lastLogText; width: parent.width; maximumLineCount: me.lies ? 3 : 2; elide: Text.ElideRight; font.pixelSize: me.tight ? Theme.caption : Theme.body }
                            }
                        }
                        Picture { name: "chevron-down"; rotation: v.matchLogListAdapter.active ? 180 : 0 }
                    }
                }
            }
            Card {
                padding: 0
                opacity: v.isTense.value && v.pauseBtn.active ? 0.35 : 1     // All eyes are on the ball.
                Behavior on opacity { NumberAnimation { duration: Theme.slow } }
                Layout.row: me.lies ? 1 : 2; Layout.column: me.lies ? 1 : 0
                Layout.fillHeight: true; Layout.leftMargin: Theme.near; Layout.rightMargin: Theme.near
                Loader {
                    active: v.matchLogListAdapter.active; visible: active
                    Layout.fillWidth: true; Layout.fillHeight: true; Layout.margins: Theme.gap; Layout.leftMargin: Theme.tight; Layout.rightMargin: Theme.tight
                    sourceComponent: Rows {
                        field: v.matchLogListAdapter; spacing: Theme.gap; padding: Theme.near
                        property bool isAsOpened: true   // until somebody leafs back
                        // Rows learn their heights late, which moves the end.
                        onContentHeightChanged: if (isAsOpened || v.pauseBtn.active) Qt.callLater(positionViewAtEnd)
                        onMovementStarted: isAsOpened = false
                    }
                }
                Page {
                    visible: !v.matchLogListAdapter.active
                    padding: 0; spacing: Theme.near
                    Layout.margins: me.tight ? Theme.tight : Theme.near; Layout.topMargin: Theme.gap; Layout.bottomMargin: Theme.gap
                    RowLayout {
                        spacing: me.tight ? Theme.tight : Theme.gap
                        Squad { team: me.ours }
                        Squad { team: me.theirs }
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
        }
        GridLayout {
            columns: me.lies ? 2 : 1; columnSpacing: 0; rowSpacing: 0
            ColumnLayout {
                visible: v.effortSlider.active
                spacing: 0
                Layout.fillWidth: !me.lies; Layout.preferredWidth: me.fieldWidth
                RowLayout {
                    spacing: Theme.edge
                    Layout.leftMargin: Theme.edge; Layout.rightMargin: me.lies ? 0 : Theme.edge; Layout.topMargin: Theme.low ? Theme.near : Theme.gap
                    Slider { field: v.effortSlider; label: "Effort"; Layout.preferredWidth: 100 }
                    Slider { field: v.aggressionSlider; label: "Aggression"; Layout.preferredWidth: 100 }
                }
                Caption { field: v.bodyDamageText; horizontalAlignment: Text.AlignHCenter; font.pixelSize: Theme.small; Layout.topMargin: -Theme.tight; Layout.bottomMargin: Theme.near }
            }
            RowLayout {
                spacing: me.lies ? Theme.near : Theme.edge
                Layout.margins: Theme.edge; Layout.topMargin: v.effortSlider.active ? 0 : Theme.gap; Layout.bottomMargin: Theme.low ? Theme.near : Theme.corner
                Toggle { field: v.matchAutoToggle; label: "Auto"; Layout.fillWidth: false; Layout.preferredWidth: 108 }
                QuietButton { id: pause; field: v.pauseBtn; icon: "pause" }
                PrimaryButton { id: next; isMain: false; field: v.nextBtn; icon: "play"; label: me.tight ? field.value.replace(/ \(.*/, "") : field.value }
                PrimaryButton { id: leave; field: v.closeBtn }
            }
        }
    }
}
