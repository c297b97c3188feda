// The free place at the end of a list.
import QtQuick
import Game

QuietButton { field: v.addBtn; icon: "plus" }
