// A draft, and its two ends.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    spacing: 0
    ListRow {
        pressable: false; least: 64
        picture: v.icon.value; label: v.songNameText.value; caption: v.descText.value
        tail: IconButton { field: v.deleteBtn; icon: "delete" }
    }
    RowLayout {
        spacing: Theme.corner
        Layout.margins: Theme.gap; Layout.topMargin: 0; Layout.bottomMargin: Theme.near
        StatMeter { field: v.qualitySlider; label: "Quality" }
        QuietButton { field: v.releaseBtn; implicitHeight: Theme.touch; Layout.preferredWidth: 100 }
    }
}
