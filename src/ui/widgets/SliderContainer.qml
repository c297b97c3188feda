// An amount to choose, and what its two ends mean.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    spacing: 0
    Slider {
        field: v.slider; label: v.sliderLabel.value; shown: v.sliderValue.value
        ends: [v.sideLabel1.value, v.sideLabel2.value].filter(Boolean).join(" to ")
    }
    RowLayout {
        visible: v.sideLabel1.value || v.sideLabel2.value
        Layout.topMargin: -Theme.near
        Layout.bottomMargin: Theme.near
        Caption { field: v.sideLabel1 }
        Caption { field: v.sideLabel2; horizontalAlignment: Text.AlignRight }
    }
}
