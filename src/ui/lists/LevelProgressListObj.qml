// A skill with its level, and how far it is to the next.
import QtQuick
import QtQuick.Layouts
import Game

Item {
    implicitHeight: Math.max(76, words.implicitHeight + 2 * Theme.gap)
    Accessible.role: Accessible.StaticText

    RowLayout {
        anchors { fill: parent; leftMargin: Theme.gap; rightMargin: Theme.gap }
        spacing: Theme.corner
        IconTile {
            field: v.icon; accent: bar.tone
            Picture { field: v.fadedIcon; size: 20; opacity: 0.7; x: parent.width - 14; y: parent.height - 16 }
        }
        ColumnLayout {
            id: words
            spacing: 6
            RowLayout {
                spacing: Theme.near
                Words { field: v.labelText; font.weight: Font.DemiBold; maximumLineCount: 2; elide: Text.ElideRight }
                Look { field: v.levelTag; Layout.fillWidth: false }
            }
            RowLayout {
                spacing: Theme.gap
                Meter { id: bar; field: v.slider; Accessible.ignored: true }
                Caption { field: v.expText; horizontalAlignment: Text.AlignRight; Layout.fillWidth: false; Layout.minimumWidth: 84 }
            }
        }
    }
}
