// At its window, with a pencil where it can be changed.
import QtQuick
import Game

Press {
    field: v.editBtn
    visible: true
    pressable: field.active
    implicitHeight: window.implicitHeight
    Accessible.ignored: !pressable

    LitWindow { id: window; field: v.icon; size: 44 }
    Rectangle {
        visible: v.editBtn.active
        x: 30; y: -6; width: 22; height: 22; radius: 11
        color: Theme.raised
        Picture { anchors.centerIn: parent; name: "pencil"; size: 14; color: Theme.text }
    }
}
