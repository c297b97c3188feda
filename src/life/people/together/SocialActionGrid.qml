// Three tiles side by side, all equally wide however many there are.
import QtQuick
import QtQuick.Layouts
import Game

Item {
    id: me
    implicitHeight: grid.y + grid.implicitHeight

    RowLayout {
        id: energy
        readonly property string says: `Social Energy, ${v.energy.value} of ${v.energy.offers.to}`
        x: Theme.tight; width: parent.width - 2 * x
        spacing: Theme.near
        Picture { name: "flash"; size: 18; color: Theme.social }
        Caption { text: "Social Energy"; wrapMode: Text.NoWrap; Layout.fillWidth: false }
        Meter { field: v.energy; tone: Theme.social }
        Caption { text: v.energy.value + "/" + v.energy.offers.to; color: Theme.text; font.weight: Font.Bold; wrapMode: Text.NoWrap; Layout.fillWidth: false }
    }
    Grid {
        id: grid
        y: energy.height + Theme.near
        columns: 3
        spacing: Theme.near
        Repeater {
            model: v.actionButtons.rows
            ScreenItem { required screen; width: Math.floor((me.width - 2 * grid.spacing) / 3) }
        }
    }
}
