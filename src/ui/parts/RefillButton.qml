// Fills up the meter that it stands beside. Where it can't, it says when it can again.
import QtQuick
import Game

IconButton {
    id: me
    icon: need ? "" : "plus"
    filled: !need
    implicitWidth: need ? locked.width + 2 * inset : Theme.touch

    Row {
        id: locked
        visible: me.need !== ""
        anchors.centerIn: parent
        Picture { name: "plus"; size: 18; color: me.color; opacity: 0.4; anchors.verticalCenter: parent.verticalCenter }
        Caption { text: me.need; font.pixelSize: Theme.small; wrapMode: Text.NoWrap }
    }
}
