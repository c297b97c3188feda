// The scene, the dialog in front of it, and what lies over both.
import QtQuick
import Game

Rectangle {
    color: Theme.ground

    Look {
        field: v.scene
        reuses: false
        visible: v.dialogs.value === 0
        anchors { top: parent.top; bottom: parent.bottom; horizontalCenter: parent.horizontalCenter }
        width: Math.min(parent.width, Theme.widest)
    }
    Repeater {
        model: v.dialogs.rows
        ScreenItem {
            required screen
            required property int index
            anchors.fill: parent
            reuses: false
            visible: index === v.dialogs.value - 1
        }
    }
    Repeater {
        model: v.overlays.rows
        ScreenItem { required screen; anchors.fill: parent; visible: active; z: 1 }
    }
}
