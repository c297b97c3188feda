// What was gained reaches past what was there.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    spacing: 6
    Accessible.role: Accessible.StaticText
    RowLayout {
        spacing: Theme.near
        Picture { field: v.icon; size: 20 }
        Words { field: v.labelText }
        Change { field: v.gainsText }
        Caption { field: v.progressText; Layout.fillWidth: false }
    }
    Meter { field: v.additionalFill; gain: value - v.slider.value; tone: Theme.skills; Accessible.ignored: true }
}
