// A song: whose it is, how good, how well it sits, and how well it is liked.
import QtQuick
import QtQuick.Layouts
import Game

ListRow {
    component Measure: ColumnLayout {
        property alias label: name.text
        property alias field: bar.field
        spacing: 2
        Caption { id: name; font.pixelSize: Theme.small; wrapMode: Text.NoWrap; elide: Text.ElideRight; Layout.preferredWidth: 60 }
        Meter { id: bar; implicitHeight: 5; Layout.preferredWidth: 60 }
    }

    field: v.selectBtn
    visible: true
    pressable: field.active
    raised: true
    picture: v.genreIcon.value; label: v.songNameText.value
    caption: [v.genreText.value, v.groupTag.fields.tagText.value, v.artistNameText.value].join(" · "); mostLines: 1
    RowLayout {
        spacing: Theme.near
        Layout.topMargin: Theme.tight
        Measure { label: "Mastery"; field: v.songMasterSlider }
        Measure { label: "Quality"; field: v.qualitySlider }
        Measure { label: "Popularity"; field: v.popularitySlider }
    }
}
