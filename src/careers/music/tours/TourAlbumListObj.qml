// An album that could go on tour.
import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    picture: v.icon.value
    label: v.nameText.value; caption: v.artistText.value
    tail: Look { field: v.groupTag; Layout.fillWidth: false }

    Caption { text: v.numSongsText.value + " · " + v.numPlaysText.value }
    SongMeters { quality: v.qualitySlider; popularity: v.popularitySlider; mastery: v.overallMasterySlider }
}
