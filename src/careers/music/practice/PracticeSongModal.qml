// A practice: which song, where, and how hard.
import QtQuick
import Game

ModalSheet {
    story: false
    picture: Theme.low ? "" : v.icon.value
    ListRow { field: v.songBtn; raised: true; picture: "plus"; caption: "A released song, or a cover"; tail: Picture { name: "chevron-right"; size: 20 } }
    Look { field: v.songListObj }
    Look { field: v.studioListObj }
    Slider { field: v.focusSlider; label: "Focus Cost"; shown: v.focusText.value }
    footer: ConfirmRow {}
}
