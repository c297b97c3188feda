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
        Words { field: v.descText; color: Theme.soft }
    }
}
