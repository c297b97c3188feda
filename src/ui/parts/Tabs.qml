// Two to five sides of one thing. Only one is open.
import QtQuick
import QtQuick.Layouts
import Game

Rectangle {
    id: me
    property ChoiceField field: null
    property var labels: field ? field.offers.map(option => option.text) : []
    property int current: field ? field.value : 0
    property color accent: Theme.accentOf(this)

    visible: !field || field.active
    enabled: !field || field.enabled
    implicitHeight: Theme.low ? Theme.touch : 56
    implicitWidth: 320
    radius: Theme.corner + 4
    color: Qt.colorEqual(Theme.surfaceOf(me), Theme.ground) ? Theme.wall : Theme.ground
    Layout.fillWidth: true

    RowLayout {
        anchors { fill: parent; margins: 4 }
        spacing: 4
        Repeater {
            model: me.labels
            Press {
                id: tab
                readonly property bool open: index === me.current
                label: modelData
                Accessible.role: Accessible.PageTab
                Accessible.selected: open
                Layout.fillWidth: true
                Layout.preferredWidth: me.labels.length > 4 ? 40 + 10 * label.length : 100      // five are crowded
                Layout.fillHeight: true
                onClicked: me.field ? me.field.value = index : me.current = index
                Rectangle { anchors.fill: parent; radius: tab.round; color: tab.open || tab.pressed ? Theme.raised : "transparent" }
                Words {
                    anchors { fill: parent; margins: Theme.tight }
                    horizontalAlignment: Text.AlignHCenter; verticalAlignment: Text.AlignVCenter
                    fontSizeMode: Text.HorizontalFit; minimumPixelSize: Theme.small
                    wrapMode: Text.NoWrap; elide: Text.ElideRight
                    text: tab.label
                    color: tab.open ? me.accent : Theme.soft
                    font { pixelSize: Theme.body; weight: tab.open ? Font.Bold : Font.Medium }
                }
            }
        }
    }
}
