// A list that fills its place, or a friendly word while it has no rows.
import QtQuick
import QtQuick.Layouts
import Game

Item {
    id: me
    property alias field: rows.field
    property alias spacing: rows.spacing
    property alias picture: note.picture
    property alias note: note.text

    implicitHeight: 320
    Layout.fillWidth: true
    Layout.fillHeight: true

    Rows { id: rows; anchors { fill: parent; leftMargin: Theme.gap; rightMargin: Theme.gap } }
    Note { id: note; visible: !rows.count; anchors.centerIn: parent; width: me.width - 2 * Theme.edge }
}
