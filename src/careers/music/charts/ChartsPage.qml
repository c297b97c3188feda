// The two charts.
import QtQuick
import QtQuick.Layouts
import Game

Item {
    implicitHeight: 320
    Look { field: v.topSongsListView; anchors { fill: parent; leftMargin: Theme.gap; rightMargin: Theme.gap } }
}
