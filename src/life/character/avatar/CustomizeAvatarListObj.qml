// Somebody wearing one choice. The one that they have on is lit.
import QtQuick
import Game

Press {
    id: me
    field: v.selectBtn
    round: Theme.gap
    Accessible.checkable: true
    Accessible.checked: v.isToggled.value

    // Dark hair would be lost on a dark plate.
    Rectangle { anchors.fill: parent; radius: me.round; color: Theme.tint(Theme.soft, 0.5) }
    Light { anchors.fill: parent; radius: me.round; visible: v.isToggled.value }
    Picture { field: v.previewIcon; size: Math.max(1, Math.round(me.height / 2)) * 2; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom } }
}
