// A share of a budget.
import QtQuick.Layouts
import Game

ColumnLayout {
    spacing: 0
    Slider { field: v.slider; label: v.nameText.value; shown: v.valueText.value; follows: v.sliderValue.value }
    RowLayout {
        readonly property string says: `${v.nameText.value}, ${v.subtitleText.value}`
        spacing: 6
        Layout.topMargin: -Theme.near
        Picture { field: v.icon; size: 16 }
        Caption { field: v.subtitleText; font.pixelSize: Theme.small }
        Caption { field: v.sliderValue; font.pixelSize: Theme.small; Layout.fillWidth: false }
    }
}
