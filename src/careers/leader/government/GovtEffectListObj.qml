// One effect of a government, for the better or the worse.
import QtQuick
import QtQuick.Layouts
import Game

RowLayout {
    spacing: Theme.gap
    Picture { field: v.arrow; size: 20; says: name.endsWith("up") ? "Advantage" : "Drawback"; Layout.alignment: Qt.AlignTop }
    ColumnLayout {
        spacing: 2
        Words { field: v.effectTitleText; font.weight: Font.DemiBold }
        Caption { field: v.effectText }
    }
}
