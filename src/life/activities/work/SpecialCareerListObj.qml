// A career and what it is about, or what would open it.
import Game

SelectableRow {
    picture: v.icon.value; label: v.btnText.value
    caption: v.lockReqText.active ? v.lockReqText.value : v.descText.value
    mostLines: 4
    tail: Picture { name: v.lockReqText.active ? "lock" : "chevron-right"; size: 20 }
}
