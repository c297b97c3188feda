// One tile of a button grid.
import Game

ActionTile {
    field: v.button
    icon: v.icon.value
    accent: v.icon.color || Theme.accentOf(this)
    numbered: true
}
