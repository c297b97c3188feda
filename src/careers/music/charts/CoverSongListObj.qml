// A cover, and how well it sits. Folded open, the way to practice it.
import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    picture: v.icon.value; label: v.songNameText.value; caption: v.descText.value; mostLines: 1
    Caption { field: v.originalArtistText }
    details: ColumnLayout {
        spacing: Theme.gap
        SongMeters {}
        QuietButton { field: v.practiceBtn }
    }
}
