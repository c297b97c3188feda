// One picture on both of its grounds.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    spacing: Theme.tight

    Row {
        Layout.alignment: Qt.AlignHCenter
        spacing: Theme.near
        IconTile { field: v.picture; size: 56 }
        LitWindow { field: v.picture; size: 48 }
    }
    Caption { field: v.keyText; font.pixelSize: Theme.small; horizontalAlignment: Text.AlignHCenter; wrapMode: Text.NoWrap; elide: Text.ElideRight }
}
