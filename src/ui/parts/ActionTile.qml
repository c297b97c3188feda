// Something to do with a person or a thing, and what it costs. Three stand side by side.
import QtQuick
import QtQuick.Layouts
import Game

Press {
    id: me
    property string icon: ""
    property int energy: 0               // what it costs
    property bool affordable: true       // else it loses its fill, though a press may still say why
    property string note: extra          // stands where the cost would, or under it
    property color noteColor: Theme.soft
    property bool picked: false

    implicitHeight: Math.max(Theme.low ? 80 : 88, column.implicitHeight + Theme.corner)
    Layout.fillWidth: true
    Layout.preferredWidth: 100

    Plate {
        color: me.pressed ? Theme.line : me.enabled && me.affordable ? Theme.raised : "transparent"
        border { width: me.picked ? 2 : me.enabled && me.affordable ? 0 : 1; color: me.picked ? me.accent : Theme.line }
    }
    ColumnLayout {
        id: column
        anchors.centerIn: parent
        width: parent.width - Theme.near
        spacing: Theme.low || risk.visible ? 2 : 6
        Picture { name: me.enabled ? me.icon : "lock"; edgeOn: "dark"; size: 24; color: me.enabled && me.affordable ? me.accent : Theme.soft; Layout.alignment: Qt.AlignHCenter }
        Words {
            text: me.label
            color: !me.enabled || !me.affordable ? Theme.soft : me.field && me.field.color || Theme.text
            horizontalAlignment: Text.AlignHCenter
            font { pixelSize: Theme.caption; weight: Font.DemiBold }
            maximumLineCount: 3; elide: Text.ElideRight
        }
        RowLayout {
            readonly property string says: me.enabled && me.energy ? `costs ${me.energy} energy${me.affordable ? "" : ", more than you have"}` : ""
            spacing: 0
            Layout.fillWidth: false; Layout.maximumWidth: column.width + Theme.tight
            visible: me.enabled ? me.energy || me.note : me.need
            Layout.alignment: Qt.AlignHCenter
            Picture { name: me.enabled && me.energy ? "flash" : ""; size: 16 }
            Caption { text: !me.enabled ? me.need : me.energy ? "−" + me.energy : me.note; color: !me.enabled ? Theme.soft : me.affordable ? me.noteColor : Theme.loss; font.pixelSize: Theme.small; horizontalAlignment: Text.AlignHCenter }
        }
        Caption { id: risk; text: me.note; visible: me.enabled && me.energy && me.note; color: me.noteColor; font.pixelSize: Theme.small; horizontalAlignment: Text.AlignHCenter }
    }
}
