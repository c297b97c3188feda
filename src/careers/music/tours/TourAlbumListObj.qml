// An album that could go on tour.
import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    picture: v.icon.value
    label: v.nameText.value; caption: v.artistText.value
    tail: Look { field: v.groupTag; Layout.fillWidth: false }

    Caption { text: v.numSongsText.value + " · " + v.numPlaysText.value }
    RowLayout {
        spacing: Theme.gap
        StatMeter { field: v.qualitySlider; label: "Quality" }
        StatMeter { field: v.popularitySlider; label: "Popularity" }
        StatMeter { field: v.overallMasterySlider; label: "Mastery" }
    }
}
