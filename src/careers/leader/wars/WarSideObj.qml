// One side of a war. An army is a house whose windows go dark.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    id: me
    readonly property bool ours: v.isPlayerSide.value

    spacing: Theme.near

    Words {
        field: v.titleText
        color: me.ours ? Theme.lamp : Theme.text; font.weight: Font.Bold
        maximumLineCount: 2; elide: Text.ElideRight; verticalAlignment: Text.AlignBottom
        Layout.preferredHeight: 2 * Theme.edge
    }
    Rectangle {
        readonly property string says: Math.round(v.slider.value) + "% of its units are left"
        implicitHeight: windows.height + 2 * Theme.gap
        radius: Theme.gap
        color: Theme.ground
        Layout.fillWidth: true
        Tally {
            id: windows
            anchors.centerIn: parent
            value: v.slider.value; to: 100; most: Theme.low ? 20 : 40; columns: 10; size: Theme.narrow || Theme.lies ? 10 : 13
            tone: me.ours ? Theme.lamp : Theme.soft
            rotation: 180                // the upper floors go dark first
        }
    }
    Caption { field: v.namesText }
}
