// For the look of a SongRow: how good the song is, how well liked, and how well it sits.
import QtQuick
import QtQuick.Layouts
import Game

RowLayout {
    spacing: Theme.gap
    StatMeter { field: v.qualitySlider; label: "Quality" }
    StatMeter { field: v.popularitySlider; label: "Popularity" }
    StatMeter { field: v.songMasterSlider; label: "Mastery" }
}
