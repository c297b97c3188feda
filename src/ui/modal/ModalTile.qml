// One tile of a button grid. Its words may have a colour of their own: red is for what can't be taken back.
import Game

ActionTile {
    field: v.button
    readonly property string says: label.replace("<br>", " ")     // one name on two lines
    icon: v.icon.value
    numbered: true
}
