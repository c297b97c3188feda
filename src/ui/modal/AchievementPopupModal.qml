// Slides in from above, and lets every touch beside it through. Its cross sends it away, for what lies under it.
import QtQuick
import QtQuick.Layouts
import Game

Item {
    id: me
    readonly property bool hasNews: visible && v.btn.enabled === true
    property bool isDismissed: false

    onHasNewsChanged: if (hasNews) isDismissed = false

    Press {
        id: banner
        property real entered: me.hasNews && !me.isDismissed ? 1 : 0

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
            anchors { left: parent.left; right: parent.right; leftMargin: Theme.gap; rightMargin: Theme.gap + Theme.touch; verticalCenter: parent.verticalCenter }
            spacing: Theme.gap
            IconTile { field: v.icon; accent: Theme.achievement }
            ColumnLayout {
                spacing: 2
                Words { field: v.titleText; color: Theme.achievement; font.weight: Font.Bold }
                Caption { field: v.descText }
            }
        }
        // As high as the banner: a press that was meant for a dialog's cross opens no tab.
        IconButton {
            icon: "close"; label: "Dismiss"
            anchors { right: parent.right; top: parent.top; bottom: parent.bottom }
            width: Theme.touch + Theme.gap
            activeFocusOnTab: false
            onClicked: me.isDismissed = true
        }
    }
}
