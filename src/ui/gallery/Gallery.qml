// One page of the gallery, under the way to the others.
import QtQuick
import QtQuick.Layouts
import Game

Rectangle {
    color: Theme.ground

    ColumnLayout {
        anchors { fill: parent; topMargin: Theme.head + Theme.gap; bottomMargin: Theme.foot }
        spacing: 0
        RowLayout {
            Layout.leftMargin: Theme.near; Layout.rightMargin: Theme.near
            IconButton { field: v.previousBtn; icon: "chevron-left" }
            DropDown { field: v.pageChoice; hint: "Gallery" }
            IconButton { field: v.nextBtn; icon: "chevron-right" }
            IconButton { field: v.closeBtn; icon: "close" }
        }
        Look { field: v.page; reuses: false; Layout.fillHeight: true }
    }
}
