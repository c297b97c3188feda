// One of a few ways a life could go.
import QtQuick
import QtQuick.Layouts
import Game

Press {
    id: me
    default property alias content: column.data
    readonly property color surface: pressed ? Theme.lamp : Theme.raised

    numbered: true
    implicitHeight: Theme.low ? Math.max(56, column.implicitHeight + 2 * Theme.gap) : Math.max(64, column.implicitHeight + 2 * Theme.corner)
    Layout.fillWidth: true

    Plate {}
    Light { anchors.fill: parent; visible: me.pressed }
    ChoiceNumber { choice: me; width: Theme.edge }
    ColumnLayout {
        id: column
        anchors { left: parent.left; right: parent.right; margins: Theme.edge; verticalCenter: parent.verticalCenter }
        spacing: 6
        Words {
            text: me.label.charAt(0).toUpperCase() + me.label.slice(1)
            color: me.pressed ? Theme.onLight : !me.enabled ? Theme.soft : me.field && me.field.color || Theme.text
            font { pixelSize: Theme.lead; weight: Font.DemiBold }
        }
        Caption { text: me.extra; visible: text; color: me.pressed ? Theme.onLight : Theme.soft }
        Caption { text: me.need; visible: !me.enabled && text }
    }
}
