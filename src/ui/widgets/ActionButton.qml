// Something to do, as a tile.
import QtQuick
import Game

ActionTile { field: v.button; icon: v.icon.value; note: v.lockReqText.value; accent: v.icon.color || Theme.accentOf(this) }
