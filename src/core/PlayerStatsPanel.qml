// The strip, with room to the sides of the screen.
import QtQuick
import Game

Item {
    implicitHeight: strip.implicitHeight

    Look { id: strip; field: v.panelMin; x: Theme.gap; width: parent.width - 2 * x }
}
