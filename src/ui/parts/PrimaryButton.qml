// What to do next: the one lit button of a screen.
import QtQuick
import QtQuick.Layouts
import Game

Press {
    id: me
    property string icon: ""
    property string note: ""             // a price, at the end
    property bool showsLock: true        // not where it opens by itself in a moment
    readonly property bool isLit: enabled && !(field && field.color)     // a colour of its own puts its light out

    isMain: true
    implicitHeight: Math.max(56, extra || row.stacks ? row.implicitHeight + Theme.gap : 0)
    implicitWidth: row.implicitWidth + 2 * Theme.room
    Layout.fillWidth: true
    Layout.preferredWidth: Layout.fillWidth ? 240 : -1      // beside a quiet one it is the wider

    Plate {}
    Light { anchors.fill: parent; visible: me.isLit; pressed: me.pressed }
    ButtonRow {
        id: row
        name: name; end: end
        readonly property color ink: me.isLit ? Theme.onLight : me.enabled && me.field && me.field.color || Theme.soft
        Picture { name: me.enabled || !me.showsLock ? me.icon : "lock"; color: row.ink; size: 20; Layout.rowSpan: me.extra ? 2 : 1 }
        Words {
            id: name
            text: me.label; color: row.ink
            horizontalAlignment: me.extra ? Text.AlignHCenter : Text.AlignLeft
            font { pixelSize: Theme.lead; weight: Font.Bold }
            Layout.minimumWidth: text.includes(" ") ? 0 : implicitWidth      // what stands beside it breaks no word
        }
        Words {
            id: end
            text: me.extra ? me.secondLine : me.enabled ? me.note : me.need; visible: text; color: row.ink
            horizontalAlignment: row.stacks || me.extra ? Text.AlignHCenter : Text.AlignLeft
            font { pixelSize: me.enabled && !me.extra ? Theme.body : Theme.caption; weight: me.enabled || me.extra ? Font.Medium : Font.Normal }
            Layout.columnSpan: row.stacks ? 2 : 1
        }
    }
}
