// Somebody on the field. The left bar is strength, the right one condition.
import QtQuick
import QtQuick.Layouts
import Game

Press {
    id: me
    readonly property bool you: v.isPlayer.value
    readonly property bool injured: v.avatarObj.fields.isInjured.value

    field: v.selectBtn
    implicitHeight: 56; implicitWidth: 150
    round: Theme.gap

    Rectangle { anchors.fill: parent; visible: me.you || me.pressed; radius: me.round; color: Theme.raised }
    RowLayout {
        anchors { fill: parent; leftMargin: 6; rightMargin: 6 }
        spacing: 6
        Item {
            implicitWidth: Theme.narrow ? 30 : 36; implicitHeight: 40
            Picture { name: v.avatarObj.fields.portrait.value; size: parent.width + Theme.near; opacity: me.injured ? 0.4 : 1; anchors.centerIn: parent }
            Picture { name: me.injured ? "🩹" : v.captainIcon.active ? v.captainIcon.value : ""; size: 16; x: -4; y: 26; says: !me.injured && name ? "Captain" : "" }
        }
        ColumnLayout {
            spacing: 1
            RowLayout {
                spacing: Theme.tight
                Words { text: me.label; color: me.you ? Theme.lamp : Theme.text; wrapMode: Text.NoWrap; elide: Text.ElideRight; font { pixelSize: Theme.caption; weight: Font.DemiBold } }
                Words { field: v.pointsText; color: field.value.startsWith("0") ? Theme.soft : Theme.text; font.pixelSize: Theme.small; wrapMode: Text.NoWrap; Layout.fillWidth: false }
            }
            RowLayout {
                Caption { field: v.positionText; font.pixelSize: Theme.small; wrapMode: Text.NoWrap; elide: Text.ElideRight }
                Caption { field: v.strengthText; property string says: "Strength " + field.value; font.pixelSize: Theme.small; wrapMode: Text.NoWrap; Layout.fillWidth: false }
            }
            RowLayout {
                spacing: Theme.tight
                Layout.topMargin: 2
                Meter { field: v.strengthSlider; Accessible.ignored: true; tone: Theme.soft; implicitHeight: 4; implicitWidth: 20 }
                Meter { field: v.conditionSlider; label: "Condition"; implicitHeight: 4; implicitWidth: 20 }
            }
        }
    }
}
