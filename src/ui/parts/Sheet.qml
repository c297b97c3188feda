// Every dialog. A picture at its window, words beneath, and the answers where the thumb is.
// Return presses the lit button, a number that choice, and Escape the cross, the only button, or one that backs out.
// Where no button is lit and nothing scrolls, Up and Down go from choice to choice.
import QtQuick
import QtQuick.Layouts
import Game

FocusScope {
    id: me
    default property alias content: body.data
    property alias footer: answers.data
    property color accent: Theme.accentOf(this)
    property string picture: ""
    property string behind: ""
    property string badge: ""             // a small picture at the corner of the window
    property real pictureSize: 168         // at most
    property bool alive: true
    property bool celebrates: false
    readonly property bool glitches: picture.startsWith("~")
    property TextField closeBtn: null     // the screen's way out, if there is one
    property bool closable: closeBtn !== null
    property bool tall: false            // holds a list, which takes all the height there is
    property bool spreads: false         // its answers need the whole width, also on a phone on its side
    readonly property bool hasCross: closable && (!closeBtn || closeBtn.active)
    // The surest first: "Cancel" and "Continue" can be the deed. A locked closeBtn says that even "No" decides something.
    readonly property var waysBack: ["Never Mind", "Maybe Later", "Close", "Cancel", "No", "Don't Post", "Keep My Look", "Mourn", "Continue"]
    signal closed()

    // On a phone on its side the answers stand beside the words, beneath the cross.
    readonly property bool beside: Theme.lies && !spreads && answers.implicitHeight > 0
    readonly property real underCross: hasCross ? Theme.touch - Theme.gap : 0
    readonly property real column: beside ? underCross + answers.implicitHeight : 0

    // The picture takes the room that the words leave it.
    readonly property real wanted: Math.max(body.implicitHeight, column) + wall.above + wall.below
    readonly property real shownSize: Math.max(72, Math.min(pictureSize, (height - wanted - 2 * Theme.room) * 6 / 7))
    readonly property real besidePicture: height - Theme.head - 84 - 2 * (Theme.low ? Theme.gap : Theme.room)
    // On a short phone it gives way before the words have to scroll. A face or a candle stays while there is room to read.
    readonly property bool mayStay: !beside && (!Theme.low || !alive || picture.startsWith("image://portrait/"))
    // In this order: a body that is as high as roomForWords must not be asked for its own height first.
    readonly property bool showsPicture: picture !== "" && (mayStay && besidePicture - wall.above - wall.below >= 200 || wanted <= besidePicture + 1)
    readonly property real most: showsPicture ? besidePicture : height - Theme.head - Theme.room
    // Where the answers leave not even the title and a line, they scroll along with the words.
    readonly property real roomForWords: most - wall.above - wall.below
    readonly property bool answersScroll: !tall && !beside && roomForWords < 2 * Theme.room && body.implicitHeight > roomForWords + 1
    // Beside the words they may come nearer to the wall's edge, before they scroll by themselves.
    readonly property real highestAnswer: hasCross ? wall.above + underCross : Theme.gap
    readonly property real roomForAnswers: most - highestAnswer - Theme.foot

    // How much of the wall they take beside the words: a button less than choices and tiles, and a lone "Cancel" the least. Both
    // columns ask this, so that neither is too narrow for a moment when the phone is turned: a layout would keep the height of then.
    function besideWords() {
        const own = answers.implicitWidth
        if (!beside || wall.width < Theme.widest) return 0
        return own > Theme.touch && own <= 240 ? Math.min(own, 0.34 * wall.width) : Math.max(244, 0.4 * wall.width)
    }
    function pressesIn(item) {
        if (!item.visible) return []
        if (item instanceof Press && item.pressable) return [item]
        return Array.from(item.children).reduce((found, child) => found.concat(pressesIn(child)), [])
    }
    function choices() { return pressesIn(body).concat(pressesIn(answers)).filter(press => press.numbered) }
    function reachNextChoice(key) {
        if (key !== Qt.Key_Up && key !== Qt.Key_Down || tall || view.interactive || pressFor(Qt.Key_Return)) return false
        const open = choices().filter(press => press.enabled)
        if (key === Qt.Key_Up) open.reverse()
        if (open.length) open[(open.findIndex(press => press.activeFocus) + 1) % open.length].forceActiveFocus()
        return open.length > 0
    }
    function pressFor(key) {
        const inFooter = pressesIn(answers), all = pressesIn(body).concat(inFooter)
        if (key === Qt.Key_Return || key === Qt.Key_Enter) return inFooter.find(press => press.isMain)
        if (key >= Qt.Key_1 && key <= Qt.Key_9) return choices()[key - Qt.Key_1]
        if (key !== Qt.Key_Escape && key !== Qt.Key_Back) return undefined
        if (hasCross) return cross
        if (all.length === 1) return all[0]
        return closeBtn && !closeBtn.enabled ? undefined : waysBack.map(label => inFooter.find(press => press.label === label)).find(Boolean)
    }
    function offersChoice() { return pressesIn(answers).length > 1 }
    // The second of two quick presses was meant for what is gone now. Mere news takes it, and a way back is always one.
    function isTooSoon(key) { return Theme.isUnread && key !== Qt.Key_Escape && key !== Qt.Key_Back && pressesIn(me).length > 1 }
    function scrollTo(y) { view.contentY = Math.max(0, Math.min(y, view.contentHeight - view.height)) }
    // For a look that is kept from one dialog to the next.
    function enterAgain() {
        view.focus = true                // takes the keyboard from the button that had it,
        view.focus = false               // and leaves it to the dialog, whose title is heard
        scrollTo(0)
        rise.restart()
    }

    Keys.onPressed: event => {
        const press = pressFor(event.key)
        if (event.key !== Qt.Key_Back) Theme.showsKeys = true
        event.accepted = !!press || event.key === Qt.Key_Back || reachNextChoice(event.key)
        if (press && press.enabled && !event.isAutoRepeat && !isTooSoon(event.key)) press.click()
    }

    implicitWidth: 450
    implicitHeight: 900
    Accessible.role: Accessible.Dialog

    Rectangle { anchors.fill: parent; color: Theme.ground }
    // A wide window gets more houses, not larger ones.
    Row {
        id: street
        anchors { horizontalCenter: wall.horizontalCenter; bottom: wall.top; bottomMargin: -Theme.cornerSheet }
        Repeater {
            model: me.picture || !me.tall ? 1 + 2 * Math.max(0, Math.ceil((me.width / Theme.widest - 1) / 2)) : 0
            Image { width: wall.width; height: width * 220 / 560; source: "art/street.svg"; sourceSize: Qt.size(1120, 440) }
        }
    }
    // They sink into the dark, or the wall's corners would be lost against them.
    Rectangle {
        anchors { left: parent.left; right: parent.right; bottom: street.bottom }
        height: 2 * Theme.cornerSheet
        gradient: Gradient {
            GradientStop { position: 0; color: Theme.tint(Theme.ground, 0) }
            GradientStop { position: 0.7; color: Theme.ground }
        }
    }
    MouseArea { anchors.fill: parent }

    Loader {
        active: me.celebrates
        anchors { centerIn: window; verticalCenterOffset: -window.height / 3 }
        sourceComponent: Celebration { reach: wall.width * 0.66 }
    }
    LitWindow {
        id: window
        visible: me.showsPicture
        picture: me.picture.startsWith("~") ? "" : me.picture; behind: me.behind; alive: me.alive
        glow: true
        size: me.shownSize
        anchors { horizontalCenter: wall.horizontalCenter; bottom: wall.top }

        Loader {
            active: me.glitches
            anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: window.sill }
            sourceComponent: Glitch { name: me.glitches ? me.picture.slice(1) : ""; size: window.size * 0.78 }
        }
        IconTile { picture: me.badge; visible: picture; anchors { horizontalCenter: parent.right; verticalCenter: parent.top; verticalCenterOffset: Theme.gap } }
    }
    Rectangle {
        id: wall
        width: Math.min(parent.width, me.beside ? 1.25 * Theme.widest : Theme.widest)
        height: (me.tall ? me.most : Math.min(me.most, me.wanted)) + Theme.cornerSheet
        readonly property color surface: color
        readonly property real above: Theme.room
        readonly property real below: (answers.implicitHeight && !me.beside ? answers.implicitHeight + Theme.edge : 0) + Theme.edge + Theme.foot
        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: -Theme.cornerSheet }
        radius: Theme.cornerSheet
        color: Theme.wall
        NumberAnimation on anchors.bottomMargin { id: rise; from: -Theme.cornerSheet - 40; to: -Theme.cornerSheet; duration: Theme.calm; easing.type: Easing.OutCubic }

        // The light catches the edge.
        Rectangle {
            visible: me.showsPicture && me.alive
            anchors.horizontalCenter: parent.horizontalCenter
            width: parent.width - 2 * parent.radius; height: 2
            gradient: Gradient {
                orientation: Gradient.Horizontal
                GradientStop { position: 0; color: Theme.tint(Theme.lamp, 0) }
                GradientStop { position: 0.5; color: Theme.tint(Theme.lamp, 0.8) }
                GradientStop { position: 1; color: Theme.tint(Theme.lamp, 0) }
            }
        }
        Flickable {
            id: view
            anchors { fill: parent; topMargin: wall.above; bottomMargin: (me.answersScroll ? Theme.foot : wall.below) + Theme.cornerSheet }
            contentHeight: me.answersScroll ? answers.y + answers.height + Theme.edge : body.height
            interactive: contentHeight > height + 1
            clip: interactive
            boundsBehavior: Flickable.StopAtBounds
            ColumnLayout {
                id: body
                x: Theme.edge
                width: wall.width - 2 * Theme.edge - (me.besideWords() && me.besideWords() + Theme.edge)
                height: me.tall ? view.height : implicitHeight
                spacing: Theme.gap
            }
        }
        Fade { list: view; inset: me.beside ? answers.width + Theme.edge + 5 : 5 }
        FollowFocus { list: view }
        Loader {
            id: shelf
            active: me.beside && answers.implicitHeight + Theme.gap > me.roomForAnswers + 1
            anchors { right: parent.right; top: parent.top; topMargin: me.highestAnswer - Theme.tight }      // the ring around a button needs that
            width: Theme.tight + answers.width + Theme.edge; height: Theme.tight + me.roomForAnswers
            sourceComponent: Flickable {
                id: ownView
                contentHeight: Theme.tight + answers.height + Theme.gap
                clip: true
                boundsBehavior: Flickable.StopAtBounds
                Fade { list: ownView; parent: ownView; inset: 5 }
                FollowFocus { list: ownView }
            }
        }
        ColumnLayout {
            id: answers
            parent: shelf.item ? shelf.item.contentItem : me.answersScroll ? view.contentItem : wall
            x: shelf.item ? Theme.tight : wall.width - width - Theme.edge
            y: shelf.item ? Theme.tight : me.answersScroll ? body.height + Theme.edge : Math.max(me.beside ? me.highestAnswer : 0, wall.height - height - Theme.edge - Theme.cornerSheet - Theme.foot)
            width: me.besideWords() || wall.width - 2 * Theme.edge
            spacing: Theme.near
            // A layout isn't told when all that is in it goes behind another dialog. Only this makes it look again.
            onVisibleChanged: if (visible) { spacing = 0; spacing = Theme.near }
        }
        IconButton {
            id: cross
            field: me.closeBtn
            visible: me.hasCross
            filled: !view.atYBeginning
            icon: "close"; label: "Close"
            anchors { right: parent.right; top: parent.top; margins: Theme.gap; topMargin: wall.above - 10 }     // level with the title
            onClicked: me.closed()
        }
    }
}
