// A dark window where something will open. Laid over that, it hides it and takes its touches.
import QtQuick
import Game

Rectangle {
    implicitHeight: note.implicitHeight + 2 * Theme.room
    color: Theme.surfaceOf(this)

    MouseArea { anchors.fill: parent; onWheel: {} }
    Note { id: note; picture: "🔒"; text: v.text.value; anchors.centerIn: parent; width: parent.width - 2 * Theme.edge }
}
