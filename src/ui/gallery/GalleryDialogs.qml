// A tile for each dialog that can be looked at.
import QtQuick
import Game

Item {
    Tiles { field: v.exhibits; tileHeight: 108; anchors { fill: parent; margins: Theme.corner } }
}
