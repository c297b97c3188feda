import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    spacing: Theme.tight

    RowLayout {
        spacing: Theme.near
        Words { field: v.statNameText; wrapMode: Text.NoWrap; elide: Text.ElideRight }
        Picture { field: v.completeIcon; size: 18; color: Theme.gain; says: "Met" }
        Words { field: v.valueText; font.weight: Font.Bold; Layout.fillWidth: false }
    }
    Meter { field: v.sliderHelper; implicitHeight: 6; tone: v.completeIcon.active ? Theme.gain : Theme.lamp }
}
