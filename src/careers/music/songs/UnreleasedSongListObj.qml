// A draft, and its two ends. On a short phone its head is one line, so that more drafts are seen.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    readonly property string song: v.songNameText.plain

    spacing: 0
    Optional {
        active: !Theme.low
        Layout.fillWidth: true
        sourceComponent: ListRow {
            pressable: false; least: 64
            picture: v.icon.value; label: v.songNameText.value; caption: v.descText.value
            tail: IconButton { field: v.deleteBtn; icon: "delete"; Accessible.name: label + " " + song }
        }
    }
    RowLayout {
        visible: Theme.low
        spacing: 6
        Layout.leftMargin: Theme.gap; Layout.rightMargin: Theme.gap; Layout.topMargin: Theme.tight; Layout.bottomMargin: 2
        Picture { field: v.icon; size: 18 }
        Words { field: v.songNameText; font.weight: Font.DemiBold; wrapMode: Text.NoWrap; elide: Text.ElideRight; Layout.maximumWidth: Math.ceil(implicitWidth) }
        Caption { field: v.descText; wrapMode: Text.NoWrap; elide: Text.ElideRight; Layout.preferredWidth: 0 }
    }
    RowLayout {
        spacing: Theme.corner
        Layout.margins: Theme.gap; Layout.topMargin: 0; Layout.bottomMargin: Theme.low ? Theme.tight : Theme.near
        StatMeter { field: v.qualitySlider; label: "Quality" }
        QuietButton { field: v.releaseBtn; implicitHeight: Theme.touch; Layout.preferredWidth: 100; Accessible.name: label + " " + song }
        IconButton { field: v.deleteBtn; icon: "delete"; visible: Theme.low; Layout.leftMargin: -Theme.gap; Layout.rightMargin: -Theme.gap; Accessible.name: label + " " + song }
    }
}
