// The small rows of a list side by side, in as many lines as they need.
import QtQuick
import Game

Item {
    id: me
    property ListField field: null

    implicitHeight: flow.implicitHeight
    Flow {
        id: flow
        width: me.width
        spacing: 6
        Repeater {
            model: me.field ? me.field.rows : null
            ScreenItem { required screen; width: Math.min(implicitWidth, me.width) }
        }
    }
}
