// The scene, the dialog in front of it, and what lies over both. The keyboard belongs to whichever is in front.
import QtQuick
import Game
import "parts/keyboard.js" as Keyboard
import "parts/scrolling.js" as Scrolling

Rectangle {
    id: me
    readonly property Item reached: Window.activeFocusItem
    readonly property bool isKeyboardLost: reached !== null && (reached === Window.contentItem || !reached.visible)

    property bool awaitsLayout: false    // Something was pressed or has come to the front, and isn't laid out yet.

    // Where the keyboard was in each list that may open again, as after a refusal: by the dialog's title, until another
    // press in the scene, or the mouse.
    property var rowsPressed: ({})

    function frontPlace() { return guide.item ? guide : dialogs.count ? dialogs.itemAt(dialogs.count - 1) : scene }
    function giveKeyboardTo(place) {
        if (!place || !place.item || guide.item && place !== guide) return
        place.trail.goBack()
        awaitLayout()
    }
    function awaitLayout() {
        awaitsLayout = true
        if (Window.window) Window.window.update()        // A picture comes also where nothing has changed.
    }
    function focusFront() { giveKeyboardTo(frontPlace()) }
    function noteRow(front) {
        const row = front.trail.around
        // Whoever has left a list by its "Cancel" doesn't want to leave it again.
        if (front.item.tall && row && row.name && row.items.some(item => item.flickableDirection !== undefined))
            rowsPressed[front.item.Accessible.name] = { name: row.name, places: Scrolling.listsIn(front).map(list => list.contentY) }
    }
    function findRowAgain(front) {
        const pressed = rowsPressed[front.item.Accessible.name]
        if (!pressed || reached !== front.item) return
        Scrolling.listsIn(front).forEach((list, i) => {
            list.contentY = pressed.places[i] ?? list.contentY
            if (list instanceof ListView) list.forceLayout()
        })
        const row = Keyboard.controlsIn(front.item).find(control => control.Accessible.name === pressed.name)
        if (row) row.forceActiveFocus()
    }
    // The list that has the keyboard, or else the first that can still move that way.
    function scroll(key) {
        const far = 1e7
        const steps = { [Qt.Key_Up]: -Theme.touch, [Qt.Key_Down]: Theme.touch, [Qt.Key_Home]: -far, [Qt.Key_End]: far }
        const pages = { [Qt.Key_PageUp]: -1, [Qt.Key_PageDown]: 1 }
        if (!(key in steps || key in pages) || !frontPlace()) return false
        if (Theme.isHeard) answer.begin(frontPlace(), true)
        const all = Scrolling.listsIn(frontPlace()), lists = all.filter(list => Keyboard.liesIn(reached, list)).concat(all)
        const moved = lists.find(list => key in pages ? Scrolling.byPages(list, pages[key]) : Scrolling.by(list, steps[key]))
        const read = moved || lists[0]
        if (read instanceof ListView && Math.abs(steps[key]) !== Theme.touch) {
            Theme.page = null
            Theme.page = read
        }
        return moved !== undefined
    }
    // Without the first step it would fall back to the same control.
    function takeKeyboardAway() {
        if (reached !== Window.contentItem) reached.focus = false
        focusFront()
    }
    // After a drop-down, a spinner or a button has gone with it.
    function regainKeyboard() { if (isKeyboardLost) takeKeyboardAway() }
    // Who goes on with the mouse has forgotten the button that Tab had reached, and means the lit one by Return.
    function dropFocusRing() {
        const front = frontPlace(), around = front && front.trail.around
        rowsPressed = {}
        if (front) front.trail.forget()
        if (isKeyboardLost || reached instanceof Reachable || around && around.items.includes(reached)) takeKeyboardAway()
    }

    color: Theme.ground

    Binding { target: Theme; property: "moves"; value: v.animates.value }
    Binding { target: Theme; property: "isUnread"; value: v.isUnread.value }
    Binding { target: Theme; property: "narrow"; value: me.Window.width < 420 }
    Binding { target: Theme; property: "low"; value: me.Window.height < 720 }
    Binding { target: Theme; property: "lies"; value: me.Window.width >= Theme.widest && me.Window.height < Theme.leastUpright }
    onIsKeyboardLostChanged: Qt.callLater(regainKeyboard)
    onReachedChanged: {
        Theme.page = null
        const front = frontPlace(), isOnControl = reached && reached.activeFocusOnTab && front && Keyboard.liesIn(reached, front.item)
        if (isOnControl) reached instanceof Reachable ? front.trail.follow(reached) : front.trail.forget()
        else if (!(reached instanceof Flickable)) awaitLayout()      // A list has it after it has scrolled.
        Theme.outcome = ""
    }
    Keys.onPressed: event => event.accepted = scroll(event.key)

    Look {
        id: scene
        readonly property Trail trail: Trail { place: scene }
        readonly property string livesSeen: v.livesSeen.value

        field: v.scene
        reuses: false
        visible: v.dialogs.value === 0
        Accessible.ignored: guide.item !== null
        anchors.fill: parent
        onItemChanged: {
            trail.forget()
            if (item && visible) item.forceActiveFocus()
        }
        onLivesSeenChanged: {
            trail.forget()
            if (visible) me.giveKeyboardTo(scene)
        }
        onVisibleChanged: if (visible) {
            me.giveKeyboardTo(scene)
            echoes.awaitFront()
            comeBack.restart()
        }
        // Slow at first, so that it doesn't flash up between two dialogs.
        NumberAnimation on opacity { id: comeBack; running: false; from: 0; to: 1; duration: Theme.quick; easing.type: Easing.InQuad }
    }
    Repeater {
        id: dialogs
        model: v.dialogs.rows
        ScreenItem {
            id: place
            required screen
            required property int index
            readonly property Trail trail: Trail { place: place }
            property bool wasHeard: false     // Whoever comes back to it needs no more than its title,
            property bool hadTime: false      // unless it was covered at once.
            readonly property Item inFront: visible ? item : null

            anchors.fill: parent
            reuses: false
            visible: index === v.dialogs.value - 1
            Accessible.ignored: guide.item !== null
            onItemChanged: trail.forget()
            onInFrontChanged: if (inFront) {
                me.giveKeyboardTo(place)
                echoes.awaitFront()
            }
            Timer { interval: 500; running: place.visible; onTriggered: place.hadTime = true }
            // By the rows: while one beneath it goes, the value still counts that. When the game ends, they are gone.
            onVisibleChanged: if (!visible && hadTime && index < v.dialogs.rows?.rowCount() - 1) wasHeard = true
        }
    }
    Look {
        id: guide
        readonly property Trail trail: Trail { place: guide }

        field: v.guide
        reuses: false  // or a screen reader takes the next card for the one that it has read
        anchors.fill: parent
        onItemChanged: {
            Qt.callLater(me.focusFront)  // or the scene would be heard between two steps
            echoes.awaitFront()
        }
    }
    Repeater {
        model: v.overlays.rows
        ScreenItem { required screen; anchors.fill: parent; visible: active; z: 1 }
    }

    Answer { id: answer }
    Connections {
        target: Theme
        function onPressing() {
            const front = me.frontPlace()
            if (front === scene) me.rowsPressed = {}
            if (me.reached && me.reached === front.trail.control) {
                front.trail.follow(me.reached)
                me.noteRow(front)
            }
            me.awaitLayout()
            if (Theme.isHeard) answer.begin(front, false)
        }
    }
    Connections {
        target: me.awaitsLayout ? me.Window.window : null
        function onAfterAnimating() {
            me.awaitsLayout = false
            const front = me.frontPlace()
            if (!front || !front.item || !me.reached) return
            me.findRowAgain(front)
            front.trail.goOn(me.isKeyboardLost ? null : me.reached)
        }
    }
    Announcement { text: v.news.plain }
    Announcement { page: Theme.page }

    // The second half of a double tap was meant for what is gone now, and a finger that drums on decides nothing until it
    // has paused. Nor does a touch on what is in front before anybody can have seen it. Every other touch passes through.
    MouseArea {
        id: echoes
        objectName: "echoes"
        property real within: Theme.doubleTap
        readonly property real toSee: within / 2
        property bool hasFrontChanged: false
        property int picturesToCome: 0
        property real pressTime: 0           // by the clock of mouse or finger: a busy game gets to it late
        property real lastTime: 0
        property real seenTime: 0            // since when the front is on the display
        property point lastPlace

        // Its first picture is sure to be on the display when the next but one is begun.
        function awaitFront() {
            hasFrontChanged = true
            picturesToCome = 3
        }
        Connections {
            target: echoes.picturesToCome ? me.Window.window : null
            function onAfterAnimating() {
                if (--echoes.picturesToCome) me.Window.window.update()
                else echoes.seenTime = Date.now()
            }
        }

        anchors.fill: parent
        z: 2
        PointHandler { onGrabChanged: (transition, point) => echoes.pressTime = Number(point.timestamp) || Date.now() }
        onPressed: mouse => {
            me.dropFocusRing()
            Theme.showsKeys = false
            const isNear = Math.hypot(mouse.x - lastPlace.x, mouse.y - lastPlace.y) < Theme.touch
            const sinceSeen = picturesToCome ? 0 : Math.abs(Date.now() - seenTime)
            mouse.accepted = hasFrontChanged && isNear && (sinceSeen < toSee || Math.abs(pressTime - lastTime) < within)
            const front = dialogs.count ? dialogs.itemAt(dialogs.count - 1).item : null
            hasFrontChanged = mouse.accepted && (picturesToCome > 0 || front instanceof Sheet && front.offersChoice())
            lastTime = pressTime
            lastPlace = Qt.point(mouse.x, mouse.y)
        }
    }
}
