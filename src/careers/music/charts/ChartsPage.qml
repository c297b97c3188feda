// The two charts.
import QtQuick
import Game

Item {
    implicitHeight: 320
    Look { field: v.topSongsListView; anchors { fill: parent; leftMargin: Theme.gap; rightMargin: Theme.gap } }
}
