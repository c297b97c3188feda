// A year of the diary's older view, header and all in one text.
import QtQuick
import Game

Item {
    implicitHeight: words.implicitHeight + Theme.room

    Body { id: words; field: v.logText; x: Theme.room; y: Theme.edge; width: parent.width - 2 * x }
}
