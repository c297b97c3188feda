// A trophy: what it is, what it was for, and on which night.
import Game

SelectableRow {
    picture: v.awardIcon.value; label: v.awardTitleText.value; caption: v.winnerDescText.value
    Caption { field: v.ceremonyNameText; color: Theme.achievement }
}
