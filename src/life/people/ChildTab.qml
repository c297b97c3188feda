// One child at a time, and at the thumb the ways to another.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    property color accent: Theme.social
    spacing: 0

    Item {
        implicitHeight: 320
        Layout.fillWidth: true
        Layout.fillHeight: true
        Page {
            anchors.fill: parent
            padding: Theme.gap
            DropDown { field: v.childSelectorDropdown; hint: "Children" }
            Look { field: v.childPanel }
        }
        Note { visible: v.noChildPanel.active; picture: "🧸"; text: v.noChildPanel.value; anchors.centerIn: parent; width: parent.width - 2 * Theme.edge }
    }
    RowLayout {
        spacing: Theme.near
        Layout.margins: Theme.gap
        Layout.topMargin: 0
        QuietButton { field: v.adoptBtn; icon: "plus" }
        QuietButton { field: v.noChildAdoptBtn; icon: "plus" }
        QuietButton { field: v.sexBtn; icon: "plus" }
    }
}
