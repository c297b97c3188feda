// Scrolls a list to the control that the keyboard has reached.
import QtQuick
import Game
import Game.Readers

Item {
    property Flickable list
    readonly property Item reached: Window.activeFocusItem

    function liesInList(item) { return item !== null && (item === list.contentItem || liesInList(item.parent)) }

    visible: false
    onReachedChanged: {
        if (!reached || !reached.activeFocusOnTab || !liesInList(reached) || list.contentHeight <= list.height) return
        const top = reached.mapToItem(list.contentItem, 0, 0).y
        const wanted = Math.min(top - Theme.touch, Math.max(list.contentY, top + reached.height + Theme.touch - list.height))
        list.contentY = Math.max(list.originY, Math.min(wanted, list.originY + list.contentHeight - list.height))
        if (list.reuseItems) Qt.callLater(Readers.putInOrder, list.contentItem)
    }
}
