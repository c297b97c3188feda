import QtQuick
import QtQuick.Layouts
import Game

Card {
    color: Theme.ground
    Item {
        implicitHeight: team.implicitHeight
        Layout.fillWidth: true
        Look { id: team; field: v.teamInfo; width: parent.width }
        IconButton { field: v.viewBtn; icon: "magnify"; property string says: "Scout " + v.teamInfo.fields.teamNameText.value; anchors { right: parent.right; rightMargin: -Theme.near; top: parent.top; topMargin: Theme.room } }
    }
}
