// A list that fills its place, or a friendly word while it has no rows.
import QtQuick
import QtQuick.Layouts
import Game

Item {
    id: me
    property alias field: rows.field
    property alias spacing: rows.spacing
    property string picture: ""
    property string note: ""

    implicitHeight: 320
    Layout.fillWidth: true
    Layout.fillHeight: true

    Rows { id: rows; padding: Theme.gap; anchors.fill: parent }
    Optional {
        active: !me.field || !me.field.value
        anchors.centerIn: parent; width: me.width - 2 * Theme.edge
        sourceComponent: Note { picture: me.picture; text: me.note; room: me.height }
    }
}
