// For the look of a house or a vehicle: like a Listing, but with a larger window, since it is bought for its looks.
import QtQuick
import QtQuick.Layouts
import Game

Press {
    id: me
    default property alias beneath: column.data
    property alias shown: window.data    // its picture
    property alias beside: facts.data    // between the upkeep and the stars
    property size windowSize
    property var rarity                  // the colour of the frame around what is rare
    property color surface: Theme.raised

    field: v.selectBtn
    label: v.nameText.plain
    visible: true
    pressable: field.active
    round: Theme.edge
    implicitWidth: 400
    implicitHeight: column.implicitHeight + 2 * Theme.gap + Theme.tight

    Rectangle { anchors { fill: parent; bottomMargin: Theme.tight } radius: me.round; color: me.pressed ? Theme.line : me.surface }
    ColumnLayout {
        id: column
        anchors { left: parent.left; right: parent.right; top: parent.top; margins: Theme.gap }
        spacing: Theme.near
        RowLayout {
            spacing: Theme.gap
            Rectangle {
                id: window
                implicitWidth: me.windowSize.width; implicitHeight: me.windowSize.height
                radius: Theme.gap
                color: Qt.tint(Theme.wall, Theme.tint(me.rarity || me.accent, 0.2))
                border { width: me.rarity ? 2 : 0; color: me.rarity || "transparent" }
                Layout.alignment: Qt.AlignTop
            }
            ColumnLayout {
                spacing: 2
                Words { field: v.nameText; font.weight: Font.Bold; maximumLineCount: 2; elide: Text.ElideRight }
                Value { field: v.priceText; font { family: Theme.titleFont; pixelSize: Theme.lead + 2 } }
                Caption { field: v.upkeepText; font.pixelSize: Theme.small }
                RowLayout { id: facts; visible: children.length; spacing: Theme.tight }
                Stars { field: v.starCont; size: 16 }
            }
        }
    }
}
