// Like a Listing, but with a larger window: a house is chosen for its looks.
import QtQuick
import QtQuick.Layouts
import Game

Press {
    id: me
    readonly property color surface: pressable ? Theme.raised : Theme.wall

    field: v.selectBtn
    label: v.nameText.plain
    visible: true
    pressable: field.active
    round: Theme.edge
    implicitWidth: 400
    implicitHeight: column.implicitHeight + 2 * Theme.gap + Theme.tight
    Accessible.description: v.priceText.plain + ", " + v.capacityText.plain

    Rectangle { anchors { fill: parent; bottomMargin: Theme.tight } radius: me.round; color: me.pressed ? Theme.line : me.surface }
    ColumnLayout {
        id: column
        anchors { left: parent.left; right: parent.right; top: parent.top; margins: Theme.gap }
        spacing: Theme.near
        RowLayout {
            spacing: Theme.gap
            Rectangle {
                implicitWidth: Theme.narrow ? 92 : 112; implicitHeight: implicitWidth
                radius: Theme.gap
                color: Qt.tint(Theme.wall, Theme.tint(v.icon.color || me.accent, 0.2))
                border { width: v.icon.color ? 2 : 0; color: v.icon.color || "transparent" }
                Layout.alignment: Qt.AlignTop
                Picture { field: v.icon; size: parent.width - Theme.near; anchors.centerIn: parent }
            }
            ColumnLayout {
                spacing: 2
                Words { field: v.nameText; font.weight: Font.Bold; maximumLineCount: 2; elide: Text.ElideRight }
                Value { field: v.priceText; font { family: Theme.titleFont; pixelSize: Theme.lead + 2 } }
                Caption { field: v.upkeepText; font.pixelSize: Theme.small }
                RowLayout {
                    spacing: Theme.tight
                    Caption { visible: v.capacityText.active; text: v.capacityText.value + "  · "; font.pixelSize: Theme.small; wrapMode: Text.NoWrap; Layout.fillWidth: false }
                    Picture { field: v.flag; size: 14 }
                    Caption { field: v.countryText; font.pixelSize: Theme.small; wrapMode: Text.NoWrap; elide: Text.ElideRight }
                }
                Stars { field: v.starCont; size: 16 }
            }
        }
        Look { field: v.tagGroup }
    }
}
