// All friends, or the chair that waits for one.
import QtQuick
import Game

Item {
    Rows { objectName: "friends"; field: v.friendsListAdapter; anchors { fill: parent; leftMargin: Theme.gap; rightMargin: Theme.gap } }
    Note {
        visible: v.noFriendsText.active
        picture: "🪑"; text: v.noFriendsText.value
        anchors.centerIn: parent; width: parent.width - 2 * Theme.edge
    }
}
