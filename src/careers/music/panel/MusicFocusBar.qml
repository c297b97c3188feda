// What is left of this year's focus.
import QtQuick
import QtQuick.Layouts
import Game

RowLayout {
    spacing: Theme.near
    Picture { name: "flash"; size: 18 }
    Caption { text: "Focus"; Layout.fillWidth: false }
    Meter { field: v.slider; tone: Theme.career }
    Words { field: v.sliderValue; font { pixelSize: Theme.caption; weight: Font.Bold } wrapMode: Text.NoWrap; Layout.fillWidth: false }
    RefillButton { field: v.refillBtn; color: accent; inset: Theme.low ? 10 : 6 }
}
