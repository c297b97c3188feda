// Something else that one may do. `danger` for what can't be taken back.
import QtQuick
import QtQuick.Layouts
import Game

Press {
    id: me
    property string icon: ""
    property string note: ""
    property bool danger: false
    readonly property color ink: !enabled ? Theme.soft : danger ? Theme.loss : field && field.color || Theme.text

    implicitHeight: extra ? Math.max(56, row.implicitHeight + Theme.gap) : 52
    implicitWidth: row.implicitWidth + 2 * Theme.edge
    Layout.fillWidth: true
    Layout.preferredWidth: Layout.fillWidth ? 160 : -1
    Layout.minimumWidth: enabled || label.includes(" ") || extra || need ? 0 : row.implicitWidth + 2 * Theme.near + 1      // the lock breaks no word

    Plate {}
    RowLayout {
        id: row
        anchors.centerIn: parent
        width: Math.min(implicitWidth, parent.width - 2 * Theme.near)
        spacing: Theme.near
        Picture { name: me.enabled ? me.icon : "lock"; color: me.ink; size: 20 }
        Words { text: Theme.withSecondLine(me.label, me.secondLine); color: me.ink; horizontalAlignment: me.extra || lineCount > 1 ? Text.AlignHCenter : Text.AlignLeft; font.weight: me.extra ? Font.Medium : Font.DemiBold; Layout.minimumWidth: text.includes(" ") ? 0 : implicitWidth }
        Words { text: me.enabled ? me.note : me.extra ? "" : me.need; visible: text; color: Theme.soft; font.pixelSize: Theme.caption; Layout.minimumWidth: Math.min(implicitWidth, Theme.touch) }
    }
}
