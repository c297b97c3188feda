// Three tiles side by side, all equally wide however many there are.
import QtQuick
import QtQuick.Layouts
import Game

Item {
    id: me
    implicitHeight: grid.implicitHeight

    Grid {
        id: grid
        columns: 3
        spacing: Theme.near
        Repeater {
            model: v.actionButtons.rows
            ScreenItem { required screen; width: Math.floor((me.width - 2 * grid.spacing) / 3) }
        }
    }
}
