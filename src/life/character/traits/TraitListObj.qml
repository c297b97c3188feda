// A trait on its way to the next level.
import QtQuick
import QtQuick.Layouts
import Game

RowLayout {
    spacing: Theme.gap

    IconTile { field: v.icon; size: 44 }
    ColumnLayout {
        readonly property string says: `${v.traitLabelText.plain}, ${v.levelText.plain.replace("Lvl", "level")}, ${v.expText.plain.replace("/", " of ")}`
        spacing: Theme.near
        RowLayout {
            spacing: Theme.near
            Words { field: v.traitLabelText; font.weight: Font.DemiBold; wrapMode: Text.NoWrap; elide: Text.ElideRight }
            Caption { field: v.levelText; color: bar.tone; font.weight: Font.Bold; Layout.fillWidth: false }
        }
        RowLayout {
            spacing: Theme.near
            Meter { id: bar; field: v.slider; tone: Theme.accentOf(this); implicitWidth: 40 }
            Caption { field: v.expText; font.pixelSize: Theme.small; horizontalAlignment: Text.AlignRight; Layout.fillWidth: false; Layout.minimumWidth: 60 }
        }
    }
    Press {
        id: allocate
        readonly property string says: `${label}, ${v.pointsTag.fields.tagText.plain} left`
        field: v.allocateBtn
        implicitWidth: 76; implicitHeight: Theme.touch
        Layout.fillWidth: false
        Plate { visible: allocate.enabled }
        Look { field: v.pointsTag; anchors.centerIn: parent }
    }
}
