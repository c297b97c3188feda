// A chip with the sign of the change, or the bare picture.
import QtQuick
import QtQuick.Layouts
import Game

RowLayout {
    spacing: Theme.near
    Chip { field: v.bkg; icon: v.icon.value }
    Picture { field: v.icon; tells: true; size: 18; visible: !v.bkg.active }
    Caption { field: v.slash; Layout.fillWidth: false }
}
