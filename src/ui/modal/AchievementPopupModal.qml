// Slides in from above, and lets every touch beside it through.
import QtQuick
import QtQuick.Layouts
import Game

Item {
    id: me

    Press {
        id: banner
        property real entered: me.visible && v.btn.enabled ? 1 : 0

        field: v.btn
        label: v.titleText.value + ". " + v.descText.value
        width: Math.min(parent.width, Theme.widest) - 2 * Theme.gap
        height: row.implicitHeight + 2 * Theme.gap
        anchors.horizontalCenter: parent.horizontalCenter
        y: (Theme.head + Theme.gap + height) * entered - height
        activeFocusOnTab: false
        Behavior on entered { NumberAnimation { duration: Theme.calm; easing.type: Easing.OutCubic } }

        Rectangle { anchors.fill: parent; radius: Theme.corner; color: Theme.wall; border { width: 2; color: Theme.achievement } }
        RowLayout {
            id: row
            anchors { left: parent.left; right: parent.right; margins: Theme.gap; verticalCenter: parent.verticalCenter }
            spacing: Theme.gap
            IconTile { field: v.icon; accent: Theme.achievement }
            ColumnLayout {
                spacing: 2
                Words { field: v.titleText; color: Theme.achievement; font.weight: Font.Bold }
                Caption { field: v.descText }
            }
        }
    }
}
