// The look of any SelectableListObj in a grid: a picture or what it is given, and perhaps a name.
import QtQuick
import QtQuick.Layouts
import Game

Press {
    id: me
    default property alias content: inside.data
    property string picture: ""
    readonly property bool picked: v.isToggled.value

    field: v.selectBtn
    visible: true
    pressable: field.active
    implicitHeight: 96
    Accessible.checkable: v.isToggled.active
    Accessible.checked: picked

    Plate { border { width: me.picked ? 2 : me.enabled ? 0 : 1; color: me.picked ? me.accent : Theme.line } }
    ColumnLayout {
        anchors { fill: parent; margins: Theme.near }
        spacing: Theme.tight
        Item {
            id: inside
            Layout.fillWidth: true
            Layout.fillHeight: true
            Picture { anchors.centerIn: parent; name: me.enabled ? me.picture : "lock"; tells: !me.label; edgeOn: "dark"; size: Math.max(1, Math.min(parent.width, parent.height) * (icon ? 0.5 : 0.8)); color: me.enabled ? me.accent : Theme.soft }
        }
        Words {
            text: !me.enabled && me.need || me.label
            visible: text
            color: me.enabled ? Theme.text : Theme.soft
            horizontalAlignment: Text.AlignHCenter
            font { pixelSize: Theme.caption; weight: Font.DemiBold }
            maximumLineCount: 2; elide: Text.ElideRight
        }
    }
    Rectangle {
        visible: me.picked
        anchors { right: parent.right; top: parent.top; margins: 6 }
        width: 20; height: 20; radius: 10
        color: me.accent
        Picture { anchors.centerIn: parent; name: "check"; size: 16; color: Theme.onLight }
    }
}
