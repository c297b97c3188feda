// A skill, its level, and the way to the next.
import QtQuick
import QtQuick.Layouts
import Game

RowLayout {
    spacing: Theme.gap
    Accessible.role: Accessible.StaticText
    Picture { field: v.icon; size: 24 }
    ColumnLayout {
        spacing: Theme.tight
        RowLayout {
            Caption { field: v.nameText; wrapMode: Text.NoWrap; elide: Text.ElideRight }
            Words { field: v.levelText; font { pixelSize: Theme.caption; weight: Font.DemiBold } wrapMode: Text.NoWrap; Layout.fillWidth: false }
        }
        Meter { field: v.slider }
    }
}
