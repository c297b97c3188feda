// Something else that one may do. `danger` for what can't be taken back.
import QtQuick
import QtQuick.Layouts
import Game

Press {
    id: me
    property string icon: ""
    property string note: ""
    property bool danger: false
    property bool showsLock: true        // not where it opens by itself in a moment
    readonly property color ink: !enabled ? Theme.soft : danger ? Theme.loss : field && field.color || Theme.text

    implicitHeight: Math.max(extra ? 56 : 52, extra || row.stacks ? row.implicitHeight + Theme.gap : 0)
    implicitWidth: row.implicitWidth + 2 * Theme.edge
    Layout.fillWidth: true
    Layout.preferredWidth: Layout.fillWidth ? 160 : -1
    Layout.minimumWidth: enabled || label.includes(" ") || extra || need ? 0 : row.implicitWidth + 2 * Theme.near + 1      // the lock breaks no word

    Plate {}
    ButtonRow {
        id: row
        name: name; end: end
        Picture { name: me.enabled || !me.showsLock ? me.icon : "lock"; color: me.ink; size: 20; Layout.rowSpan: me.extra ? 2 : 1 }
        Words { id: name; text: me.label; color: me.ink; horizontalAlignment: me.extra || lineCount > 1 ? Text.AlignHCenter : Text.AlignLeft; font.weight: me.extra ? Font.Bold : Font.DemiBold; Layout.minimumWidth: text.includes(" ") ? 0 : implicitWidth }
        Words {
            id: end
            text: me.extra ? me.secondLine : me.enabled || !me.showsLock ? me.note : me.need; visible: text; color: me.extra ? me.ink : Theme.soft
            horizontalAlignment: row.stacks || me.extra ? Text.AlignHCenter : Text.AlignLeft
            font { pixelSize: me.extra ? Theme.small : Theme.caption; weight: me.extra ? Font.Medium : Font.Normal }
            Layout.minimumWidth: Math.min(implicitWidth, Theme.touch); Layout.columnSpan: row.stacks ? 2 : 1
        }
    }
}
