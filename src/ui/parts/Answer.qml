// What a press has changed in a place, for a screen reader. Where the keyboard moves on, readers tell that by themselves.
import QtQuick
import Game
import Game.Readers

Item {
    id: me
    readonly property Item reached: Window.activeFocusItem
    property Item place: null
    property Item pressed: null          // what had the keyboard then
    property var known: []               // lines that stood there before, or have been told since
    property var last: []
    readonly property int mostLooks: 12  // A picture may have to turn first.
    property int looks: 0
    property bool isDue: false           // The next look is at the next picture: before that, nothing can have moved.
    property string said: ""             // after the last press
    property string again: ""            // The same press that changes nothing is answered in the same words: it still refuses.
    property bool scrolls: false         // It tells the texts that come into sight, and not the controls, which Tab reaches.

    function begin(around, isScrolling) {
        const goesOn = (wait.running || isDue) && place === around && pressed === reached && scrolls === isScrolling
        const isSame = pressed === reached && !isScrolling
        place = around
        pressed = reached
        scrolls = isScrolling
        last = Readers.linesOf(place, scrolls)
        said = again = isSame && last.join() === known.join() ? said : ""
        if (!goesOn) known = last
        looks = 0
        isDue = false
        wait.restart()
    }
    function stop() {
        wait.stop()
        isDue = false
    }
    // Tells of it as soon as nothing moves any more.
    function look() {
        if (!place || reached !== pressed || ++looks > mostLooks) return wait.stop()
        const lines = Readers.linesOf(place, scrolls)
        const rests = lines.join() === last.join() || looks === mostLooks
        last = lines
        if (!rests) return
        const news = Readers.newIn(lines, known, scrolls ? 400 : 40) || (looks > 2 ? again : "")
        known = lines
        if (!news) return
        said = news
        again = ""
        Theme.outcome = ""               // or the same words would be heard only once
        Theme.outcome = news
    }

    Timer {
        id: wait
        interval: 80
        onTriggered: {
            me.isDue = true
            me.Window.window.update()    // A picture comes also where nothing has changed.
        }
    }
    Connections {
        target: me.isDue ? me.Window.window : null
        function onAfterAnimating() {
            me.isDue = false
            wait.start()
            me.look()
        }
    }
    Announcement { id: outcome; text: Theme.outcome }
    Connections { target: Theme; function onAnnounced(by) { if (by !== outcome) me.stop() } }      // That tells enough.
}
