// Another nation in a list: its flag, its rank and size, and how it stands with the player's.
import Game

SelectableRow {
    picture: v.flagIcon.value; label: v.nameText.value
    caption: `${Theme.narrow ? v.rankText.value.replace("Rank ", "") : v.rankText.value} · ${v.sizeText.value}`; mostLines: 1
    tail: Chip { field: v.atWarText.active ? v.atWarText : v.relationsFlavText }
}
