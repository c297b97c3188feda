// Where the keyboard can go.
.pragma library

function liesIn(item, around) { return item !== null && (item === around || liesIn(item.parent, around)) }
function itemsAround(item) { return item.parent ? [item.parent].concat(itemsAround(item.parent)) : [] }

// In the order of Tab.
function controlsIn(item) {
    const found = []
    let next = item.nextItemInFocusChain()
    for (; liesIn(next, item) && !found.includes(next); next = next.nextItemInFocusChain()) found.push(next)
    return found.filter(control => control.flickableDirection === undefined)     // A list only leads to its rows.
}

function middleOf(control) { return control.mapToItem(null, control.width / 2, control.height / 2) }

function nearest(controls, point) {
    const distance = control => Math.hypot(middleOf(control).x - point.x, middleOf(control).y - point.y)
    return controls.sort((a, b) => distance(a) - distance(b))[0]
}
