// The small pictures side by side, in as many lines as they need.
import QtQuick
import Game

Item {
    id: me
    implicitHeight: flow.implicitHeight

    Flow {
        id: flow
        width: me.width
        spacing: 6
        Repeater {
            model: v.objList.rows
            ScreenItem { required screen }
        }
    }
}
