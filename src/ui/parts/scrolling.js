// Scrolling without a finger: by the keyboard, or by a screen reader.
.pragma library

// Brings a view to a place of its own, by one of its functions. The first time it only guesses where that is. And a view
// of Qt 6.4 that a better guess moves makes no rows for the way, until a step follows.
function place(list, find) {
    for (let time = 0; time < 2; time++) {
        find()
        list.contentY -= 1
        list.contentY += 1
    }
}

// Moves a list by that much. False when it is at that end already.
function by(list, distance) {
    const least = list.originY, most = least + Math.max(0, list.contentHeight - list.height)
    const y = Math.max(least, Math.min(list.contentY + distance, most))
    if (Math.abs(y - list.contentY) < 1) return false
    // As a finger would tell it: the diary stops following its end.
    list.movementStarted()
    list.contentY = y
    // A view only guesses how long it is, until it has seen its ends.
    if (y === most && list.positionViewAtEnd) place(list, () => list.positionViewAtEnd())
    if (y === least && list.positionViewAtBeginning) place(list, () => list.positionViewAtBeginning())
    list.movementEnded()
    return true
}

function byPages(list, pages) { return by(list, pages * list.height * 0.8) }

// Scrolls on until the end of an item is seen, but never its beginning out of sight.
function bringIntoSight(item) {
    let list = item.parent
    while (list && list.flickableDirection === undefined) list = list.parent
    if (!list || !item.visible) return
    const top = item.mapToItem(list, 0, 0).y
    const distance = Math.min(top, top + item.height - list.height)
    if (distance > 0) by(list, distance)
}

// All that scrolls in an item, the innermost first.
function listsIn(item) {
    if (!item.visible) return []
    const inside = Array.from(item.children).reduce((found, child) => found.concat(listsIn(child)), [])
    return item.flickableDirection !== undefined && item.contentHeight > item.height + 1 ? inside.concat([item]) : inside
}
