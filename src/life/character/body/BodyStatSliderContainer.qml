import QtQuick
import QtQuick.Layouts
import Game

RowLayout {
    spacing: Theme.gap

    IconTile { field: v.icon; size: 40 }
    ColumnLayout {
        spacing: Theme.near

        RowLayout {
            spacing: 0
            Caption { field: v.sliderLabel; Layout.fillWidth: false; rightPadding: Theme.near }
            Caption { field: v.injuredText; color: Theme.loss; font.weight: Font.DemiBold; Layout.fillWidth: false }
            Caption { field: v.sliderValue; horizontalAlignment: Text.AlignRight }
            Caption { field: v.maxHealthText; Layout.fillWidth: false }
        }
        Meter { field: v.slider }
    }
}
