// Something to do with a person or a thing, and what it costs. Three stand side by side.
import QtQuick
import QtQuick.Layouts
import Game

Press {
    id: me
    property string icon: ""
    property int energy: 0               // what it costs
    property string note: extra          // stands where the cost would
    property color noteColor: Theme.soft
    property bool picked: false

    implicitHeight: Math.max(88, column.implicitHeight + Theme.corner)
    Layout.fillWidth: true
    Layout.preferredWidth: 100

    Plate {
        border { width: me.picked ? 2 : me.enabled ? 0 : 1; color: me.picked ? me.accent : Theme.line }
    }
    ColumnLayout {
        id: column
        anchors.centerIn: parent
        width: parent.width - Theme.near
        spacing: 6
        Picture { name: me.enabled ? me.icon : "lock"; edgeOn: "dark"; size: 24; color: me.enabled ? me.accent : Theme.soft; Layout.alignment: Qt.AlignHCenter }
        Words {
            text: me.label
            color: me.enabled ? Theme.text : Theme.soft
            horizontalAlignment: Text.AlignHCenter
            font { pixelSize: Theme.caption; weight: Font.DemiBold }
            maximumLineCount: 2; elide: Text.ElideRight
        }
        RowLayout {
            spacing: 0
            Layout.fillWidth: false
            visible: me.enabled ? me.energy || me.note : me.need
            Layout.alignment: Qt.AlignHCenter
            Picture { name: me.enabled && me.energy ? "flash" : ""; size: 16 }
            Caption { text: !me.enabled ? me.need : me.energy ? "−" + me.energy : me.note; color: me.enabled ? me.noteColor : Theme.soft; font.pixelSize: Theme.small; horizontalAlignment: Text.AlignHCenter }
        }
    }
}
