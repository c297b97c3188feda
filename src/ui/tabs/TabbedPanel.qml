// What the look of a GenericTabPanel is made of: its sub-tabs, and under them the pages, which fill their parent.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    default property alias pages: pages.data
    property alias header: header.data   // what stands under the sub-tabs on every page

    spacing: 0

    ColumnLayout {
        id: header
        spacing: Theme.near
        Layout.margins: Theme.gap
        Layout.topMargin: !v.tabButtons.active ? 0 : Theme.lies ? Theme.tight : Theme.low ? Theme.near : Theme.gap
        Layout.bottomMargin: 0
        Tabs { field: v.tabButtons; Layout.preferredHeight: Theme.lies ? 40 : -1 }
    }
    Item {
        Layout.fillWidth: true
        Layout.fillHeight: true
        implicitHeight: 320
        Item { id: pages; anchors.fill: parent; visible: !v.loadingSpinner.active }
        Waiting { anchors.centerIn: parent; width: parent.width; visible: v.loadingSpinner.active; text: v.loadingSpinner.value }
    }
}
