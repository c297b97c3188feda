// A place in a chart. The player's own is lit.
import QtQuick
import Game

Standing {
    field: v.selectBtn; enabled: true; pressable: v.selectBtn.enabled     // nobody covers a song of their own
    place: v.rankTag.value; crown: v.rankIcon.value; you: v.overlay.value
    picture: v.genreIcon.value; label: v.songNameText.value; wraps: true; caption: v.descText.value
    end: v.numPlaysText.value; endNote: "plays"
}
