// One tile of a button grid. Only what can't be taken back has a colour of its own.
import Game

ActionTile {
    field: v.button
    label: field.value.replace("<br>", " ")
    icon: v.icon.value
    accent: v.icon.color || Theme.accentOf(this)
    danger: Boolean(v.icon.color)
    numbered: true
}
