// A stat on the strip. What came or went stays beside it until the player has had a moment to see it.
import QtQuick
import Game

StatMeter {
    id: me
    property string owner: ""            // another person's value is no change
    property var seen: ({})

    function takeAsSeen() { seen = { owner: owner, value: value } }
    function note() {
        if (owner !== seen.owner || !Theme.moves) takeAsSeen()
        gain = value - seen.value
        if (gain && visible) showing.restart()
        else showing.stop()
    }

    compact: true
    onValueChanged: Qt.callLater(note)
    onOwnerChanged: Qt.callLater(note)
    onVisibleChanged: Qt.callLater(note)
    Component.onCompleted: takeAsSeen()

    SequentialAnimation {
        id: showing
        PauseAnimation { duration: Theme.slow }
        ScriptAction { script: me.takeAsSeen() }
        PauseAnimation { duration: Theme.glance }
        ScriptAction { script: me.gain = 0 }
    }
}
