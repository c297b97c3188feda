// How much energy to spend, and the way to more.
import QtQuick
import QtQuick.Layouts
import Game

RowLayout {
    spacing: Theme.gap
    SliderContainer {}
    IconButton { field: v.refillBtn; icon: "plus"; color: accent; filled: true; Layout.alignment: Qt.AlignBottom }
}
