// Every goal of the account.
import QtQuick
import Game

Item {
    implicitHeight: 480
    Rows {
        field: v.achievementList
        anchors.fill: parent
        padding: Theme.gap
        topMargin: Theme.low ? Theme.near : Theme.gap; bottomMargin: Theme.gap
        spacing: Theme.near
        onHeightChanged: Qt.callLater(scrollAsAsked)     // It is asked while the tab still opens.
    }
}
