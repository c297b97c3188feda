// One tile of a button grid. Only what can't be taken back has a colour of its own.
import Game

ActionTile {
    field: v.button
    readonly property string says: label.replace("<br>", " ")     // one name on two lines
    icon: v.icon.value
    accent: v.icon.color || Theme.accentOf(this)
    danger: Boolean(v.icon.color)
    numbered: true
}
