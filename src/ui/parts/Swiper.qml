// Tells which way a finger has swiped over what it lies on: once a touch, as soon as it has come far enough.
// What it `carries` follows the finger sideways instead, and is swiped only if it is let go that far out.
import QtQuick
import Game

MouseArea {
    id: me
    property real reach: 170
    property Item carries: null          // at rest, its x is 0
    property point startTouch
    property bool didHit: false
    signal swipeLeft()
    signal swipeRight()
    signal swipeUp()
    signal swipeDown()
    signal fellShort()                   // the touch has ended without a swipe

    function judge(x, y) {
        if (!didHit || Math.hypot(x, y) <= reach) return
        didHit = false
        if (Math.abs(x) > Math.abs(y)) x < 0 ? swipeLeft() : swipeRight()
        else y < 0 ? swipeUp() : swipeDown()
    }
    function end() {
        if (didHit) fellShort()
        didHit = false
    }

    anchors.fill: parent
    drag { target: carries; axis: Drag.XAxis }
    onPressed: mouse => {
        startTouch = Qt.point(mouse.x, mouse.y)
        didHit = true
    }
    onPositionChanged: mouse => { if (!carries) judge(mouse.x - startTouch.x, mouse.y - startTouch.y) }
    onReleased: {
        if (carries) judge(carries.x, 0)
        end()
    }
    onCanceled: end()
}
