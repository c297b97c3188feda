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
        // Anew whenever the height changes: the tab still opens then, or the phone turns. On its side the head stays in sight.
        function showAsOpened() {
            const goal = field.scrollIndex
            if (!isAsOpened) return
            if (goal >= 0 || !activeFocus) showHeader()
            if (goal > 1 || goal === 1 && !Theme.lies) positionViewAtIndex(goal, ListView.Contain)
            startsInSight = goal > 0
        }
        function scrollAsAsked() {
            if (field.scrollIndex < 0) return
            isAsOpened = true
            showAsOpened()
        }
        onMovementStarted: isAsOpened = false
        onHeightChanged: Qt.callLater(showAsOpened)
    }
}
