// Like a Listing, but with a wide window: a vehicle is longer than it is high, and is bought for its looks.
import QtQuick
import QtQuick.Layouts
import Game

Press {
    id: me
    readonly property color surface: Theme.raised
    readonly property bool isGrand: v.antiqueTag.active

    field: v.selectBtn
    label: v.nameText.plain
    visible: true
    pressable: field.active
    round: Theme.edge
    implicitWidth: 400
    implicitHeight: column.implicitHeight + 2 * Theme.gap + Theme.tight
    Accessible.description: v.priceText.plain + ", " + v.upkeepText.plain

    Rectangle { anchors { fill: parent; bottomMargin: Theme.tight } radius: me.round; color: me.pressed ? Theme.line : me.surface }
    ColumnLayout {
        id: column
        anchors { left: parent.left; right: parent.right; top: parent.top; margins: Theme.gap }
        spacing: Theme.near
        RowLayout {
            spacing: Theme.gap
            Rectangle {
                implicitWidth: Theme.narrow ? 96 : 124; implicitHeight: Theme.narrow ? 80 : 100
                radius: Theme.gap
                color: Qt.tint(Theme.wall, Theme.tint(me.isGrand ? Theme.achievement : me.accent, 0.2))
                border { width: me.isGrand ? 2 : 0; color: Theme.achievement }
                Layout.alignment: Qt.AlignTop
                Picture { field: v.icon; size: parent.height + Theme.tight; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom } }
            }
            ColumnLayout {
                spacing: 2
                Words { field: v.nameText; font.weight: Font.Bold; maximumLineCount: 2; elide: Text.ElideRight }
                Value { field: v.priceText; font { family: Theme.titleFont; pixelSize: Theme.lead + 2 } }
                Caption { field: v.upkeepText; font.pixelSize: Theme.small }
                Stars { field: v.starCont; size: 16 }
            }
        }
        Caption {
            visible: v.detailsText.active
            text: v.detailsText.value + "  ·  " + v.details2Text.value
            font.pixelSize: Theme.small
        }
        RowLayout {
            visible: v.conditionsSlider.active
            spacing: Theme.near
            Caption { text: "Condition"; font.pixelSize: Theme.small; Layout.fillWidth: false }
            Meter { field: v.conditionsSlider }
            Caption { field: v.conditionText; color: Theme.text; font.weight: Font.Bold; Layout.fillWidth: false }
        }
        Caption {
            visible: v.ageText.active
            text: v.ageText.value + "  ·  " + (me.isGrand ? `<b><font color="${Theme.achievement}">${v.antiqueTag.value}</font></b>` : v.antiqueChanceText.value)
            font.pixelSize: Theme.small
        }
        Look { field: v.tagGroup }
    }
}
