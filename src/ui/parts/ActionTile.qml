// Something to do with a person or a thing, and what it costs. Three stand side by side.
import QtQuick
import QtQuick.Layouts
import Game

Press {
    id: me
    property string icon: ""
    property int energy: 0               // what it costs
    property bool picked: false

    implicitHeight: 88
    Layout.fillWidth: true
    Layout.preferredWidth: 100

    Plate {
        border { width: me.picked ? 2 : me.enabled ? 0 : 1; color: me.picked ? me.accent : Theme.line }
    }
    ColumnLayout {
        anchors.centerIn: parent
        width: parent.width - Theme.near
        spacing: 6
        Picture { name: me.enabled ? me.icon : "lock"; size: 24; color: me.enabled ? me.accent : Theme.soft; Layout.alignment: Qt.AlignHCenter }
        Words {
            text: me.label
            color: me.enabled ? Theme.text : Theme.soft
            horizontalAlignment: Text.AlignHCenter
            font { pixelSize: Theme.caption; weight: Font.DemiBold }
            maximumLineCount: 1; elide: Text.ElideRight; wrapMode: Text.NoWrap
        }
        Row {
            visible: !me.enabled || me.energy
            Layout.alignment: Qt.AlignHCenter
            Picture { name: me.enabled ? "flash" : ""; size: 16; anchors.verticalCenter: parent.verticalCenter }
            Caption { text: me.enabled ? "−" + me.energy : me.need; font.pixelSize: Theme.small }
        }
    }
}
