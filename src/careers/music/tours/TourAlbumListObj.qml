// An album that could go on tour.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    spacing: 0

    SelectableRow {
        picture: v.icon.value
        label: v.nameText.value; caption: v.artistText.value
        tail: Look { field: v.groupTag; Layout.fillWidth: false }

        Caption { text: v.numSongsText.value + " · " + v.numPlaysText.value }
    }
    RowLayout {
        spacing: Theme.gap
        Layout.leftMargin: Theme.near; Layout.rightMargin: Theme.near; Layout.bottomMargin: Theme.corner
        StatMeter { field: v.qualitySlider; label: "Quality" }
        StatMeter { field: v.popularitySlider; label: "Popularity" }
        StatMeter { field: v.overallMasterySlider; label: "Mastery" }
    }
}
