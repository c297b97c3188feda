// The last line of the diary's older view.
import QtQuick
import Game

Item {
    implicitHeight: gain.implicitHeight + Theme.gap

    Chip { id: gain; field: v.lpText; x: Theme.room; y: Theme.near }
}
