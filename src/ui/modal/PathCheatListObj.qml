// One cheat of a career.
import Game

QuietButton { field: v.button; implicitHeight: Theme.touch }
