// A chip with the sign of the change, or the bare picture.
import QtQuick
import QtQuick.Layouts
import Game
import "../parts/icons.js" as Icons

RowLayout {
    readonly property string change: !v.bkg.active ? "" : v.bkg.value === "+" ? " up" : " down"
    readonly property string says: Icons.thingOf(v.icon.value) + change + (v.slash.active ? " or" : "")

    spacing: Theme.near
    Chip { field: v.bkg; icon: v.icon.value }
    Picture { field: v.icon; size: 18; visible: !v.bkg.active }
    Caption { field: v.slash; Layout.fillWidth: false }
}
