// A parent, or a dark window where there is none.
import QtQuick
import QtQuick.Layouts
import Game

Item {
    implicitHeight: row.implicitHeight

    PersonRow {
        id: row
        visible: !v.noParentsText.active
        picking: false
        anchors.fill: parent
        tail: Picture { name: "chevron-right" }
    }
    RowLayout {
        visible: v.noParentsText.active
        anchors { fill: parent; leftMargin: Theme.gap; rightMargin: Theme.gap }
        spacing: Theme.corner
        LitWindow { lit: false; size: 48 }
        Caption { field: v.noParentsText; font.pixelSize: Theme.body }
    }
}
