// What it buys stands beneath the track, so that the track stays under the finger when those words grow.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    spacing: 0

    RowLayout {
        spacing: Theme.near
        Picture { field: v.icon; size: 28 }
        ColumnLayout {
            readonly property var heading: v.slider.active ? [] : [v.nameText, v.valueText]
            readonly property string says: heading.concat(v.subtitleText, v.sliderValue, v.effectText).map(text => text.plain).filter(Boolean).join(", ")
            spacing: 0
            RowLayout {
                Words { field: v.nameText; font.weight: Font.DemiBold; wrapMode: Text.NoWrap; elide: Text.ElideRight }
                Words { field: v.valueText; font.weight: Font.Bold; Layout.fillWidth: false }
            }
            RowLayout {
                Caption { field: v.subtitleText; font.pixelSize: Theme.small; wrapMode: Text.NoWrap }
                Caption { field: v.sliderValue; font.pixelSize: Theme.small; Layout.fillWidth: false }
            }
        }
        IconButton { field: v.infoBtn; icon: "information"; label: "Tiers of " + v.nameText.value; Layout.rightMargin: -Theme.gap; Layout.leftMargin: -Theme.near }
    }
    RowLayout {
        visible: v.slider.active
        spacing: 0
        Layout.leftMargin: -Theme.gap; Layout.rightMargin: -Theme.gap; Layout.topMargin: -Theme.near
        IconButton { id: less; field: v.lessBtn; icon: "minus"; label: "Less " + v.nameText.value; color: Theme.text }
        Slider { field: v.slider; label: v.nameText.value; shown: v.valueText.value; headed: false; next: direction => (direction < 0 ? less : more).click() }
        IconButton { id: more; field: v.moreBtn; icon: "plus"; label: "More " + v.nameText.value; color: Theme.text }
    }
    Caption { field: v.effectText; visible: text; Accessible.ignored: true; font.pixelSize: Theme.small; Layout.leftMargin: 28 + Theme.near; Layout.topMargin: v.slider.active ? -Theme.near : 0 }
}
