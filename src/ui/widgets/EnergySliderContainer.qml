// How much energy to spend, and the way to more.
import QtQuick
import QtQuick.Layouts
import Game

RowLayout {
    spacing: Theme.gap
    SliderContainer {}
    RefillButton { field: v.refillBtn; color: accent; Layout.alignment: Qt.AlignBottom }
}
