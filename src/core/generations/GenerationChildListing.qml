import QtQuick
import QtQuick.Layouts
import Game

Press {
    id: me
    readonly property bool picked: v.isSelected.value
    readonly property color surface: Theme.raised

    field: v.selectBtn
    implicitHeight: row.implicitHeight + 2 * Theme.corner
    Accessible.checkable: true
    Accessible.checked: picked

    Rectangle {
        anchors.fill: parent
        radius: me.round
        color: me.pressed ? Theme.line : me.surface
        border { width: me.picked ? 2 : 0; color: me.accent }
    }
    RowLayout {
        id: row
        x: Theme.corner; y: Theme.corner
        width: parent.width - 2 * x
        spacing: Theme.corner

        Avatar { of: v.avatarObj; size: Theme.narrow ? 56 : 72 }
        ColumnLayout {
            spacing: Theme.tight

            RowLayout {
                // At the top, as a long name takes two lines until it has its full width.
                Words {
                    field: v.nameText
                    font { pixelSize: Theme.lead; weight: Font.Bold }
                    Layout.alignment: Qt.AlignTop; Layout.topMargin: Theme.tight
                }
                Chip { field: v.biologicalTag; Layout.alignment: Qt.AlignTop }
            }
            Hearts { field: v.heartMeter }
            Caption { field: v.maxInheritanceText }
            Caption { field: v.inheritanceText }
            RowLayout {
                spacing: Theme.corner
                StatMeter { field: v.healthSlider; icon: "heart-pulse"; label: "Health"; compact: true }
                StatMeter { field: v.intelligenceSlider; icon: "lightbulb"; label: "Intelligence"; compact: true }
                StatMeter { field: v.appearanceSlider; icon: "face"; label: "Appearance"; compact: true }
            }
        }
    }
}
