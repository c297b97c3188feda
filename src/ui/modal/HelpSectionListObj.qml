// One thought of a page.
import QtQuick
import QtQuick.Layouts
import Game

RowLayout {
    spacing: Theme.gap
    IconTile { field: v.icon; visible: picture; size: 40; Layout.alignment: Qt.AlignTop }
    ColumnLayout {
        spacing: 2
        Words { field: v.titleText; font.weight: Font.DemiBold }
        Repeater {
            model: v.descText.value.split(/(?:<br\/?>|\n)+/)
            RowLayout {
                id: line
                required property string modelData
                readonly property bool isPoint: modelData.startsWith("• ")
                spacing: Theme.near
                Layout.topMargin: isPoint ? Theme.near : 0
                Words { visible: line.isPoint; text: "•"; Accessible.ignored: true; color: Theme.lamp; Layout.fillWidth: false; Layout.alignment: Qt.AlignTop }
                Words { text: line.modelData.slice(line.isPoint ? 2 : 0); color: Theme.soft }
            }
        }
    }
}
