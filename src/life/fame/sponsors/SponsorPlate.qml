// What the rows of sponsors lie on. It is raised where the row can be pressed.
import QtQuick
import QtQuick.Layouts
import Game

Press {
    id: me
    default property alias content: column.data
    readonly property color surface: pressable ? Theme.raised : Theme.plateOn(me)

    field: v.selectBtn
    label: v.sponsorDetailsComponent.fields.nameText.value
    visible: true
    pressable: field.active
    implicitHeight: column.implicitHeight + 2 * Theme.gap
    Layout.fillWidth: true

    Rectangle { anchors.fill: parent; radius: me.round; color: me.pressed ? Theme.line : me.surface }
    ColumnLayout {
        id: column
        anchors { left: parent.left; right: parent.right; top: parent.top; margins: Theme.gap }
        spacing: Theme.near
    }
}
