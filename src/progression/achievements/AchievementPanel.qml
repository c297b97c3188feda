// Every goal of the account.
import QtQuick
import Game

Item {
    implicitHeight: 480
    Rows {
        field: v.achievementList
        anchors { fill: parent; leftMargin: Theme.gap; rightMargin: Theme.gap }
        topMargin: Theme.low ? Theme.near : Theme.gap; bottomMargin: Theme.gap
        spacing: Theme.near
    }
}
