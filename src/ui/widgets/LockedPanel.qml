// A dark window where something will open. Laid over that, it hides it and takes its touches.
import QtQuick
import Game

Rectangle {
    id: me

    implicitHeight: note.whole + 2 * Theme.room
    color: Theme.surfaceOf(this)

    MouseArea { anchors.fill: parent }
    Note { id: note; picture: "🔒"; text: v.text.value; room: me.height; anchors.centerIn: parent; width: parent.width - 2 * Theme.edge }
}
