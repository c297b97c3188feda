// Every goal of the account.
import QtQuick
import Game

Item {
    implicitHeight: 480
    Rows {
        id: goals
        property bool isAsOpened: true       // until the player scrolls

        field: v.achievementList
        anchors.fill: parent
        padding: Theme.gap
        topMargin: Theme.low ? Theme.near : Theme.gap; bottomMargin: Theme.gap
        spacing: Theme.near
        onMovementStarted: isAsOpened = false
        onHeightChanged: if (isAsOpened) Qt.callLater(scrollAsAsked)     // It is asked while the tab still opens.
        Connections { target: goals.field; function onScrollAsked() { goals.isAsOpened = true } }
    }
}
