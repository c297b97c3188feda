// Scrolls a list to the control that the keyboard has reached.
import QtQuick
import Game
import "keyboard.js" as Keyboard

Item {
    property Flickable list
    readonly property Item reached: Window.activeFocusItem

    // A row that is kept for later is neither hidden nor drawn, and the keyboard must not come there. If it is there, the
    // list itself has it from now on. Locking a row costs too much for each that scrolls past, so it waits.
    function putAway(row) {
        if (list.activeFocus && Keyboard.liesIn(reached, row)) {
            let outermost = reached      // A loader around it would have the keyboard next.
            for (let around = reached; around !== row; around = around.parent) if (around.focus) outermost = around
            outermost.focus = false
            list.startsInSight = true
        }
        row.isKept = true
        if (list.activeFocus) row.enabled = false
        else if (!rest.running) rest.start()
    }

    function lockKept() {
        rest.stop()
        Array.from(list.contentItem.children).filter(row => row.isKept).forEach(row => row.enabled = false)
    }

    visible: false
    Timer {
        id: rest
        interval: 200
        onTriggered: lockKept()
    }
    onReachedChanged: {
        if (rest.running) lockKept()             // The next Tab may come at once.
        if (!reached || !reached.activeFocusOnTab || !Keyboard.liesIn(reached, list.contentItem) || list.contentHeight <= list.height) return
        const top = reached.mapToItem(list.contentItem, 0, 0).y
        const wanted = Math.min(top - Theme.touch, Math.max(list.contentY, top + reached.height + Theme.touch - list.height))
        list.contentY = Math.max(list.originY, Math.min(wanted, list.originY + list.contentHeight - list.height))
    }
}
