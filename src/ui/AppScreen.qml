// The scene, the dialog in front of it, and what lies over both. The keyboard belongs to whichever is in front.
import QtQuick
import Game

Rectangle {
    id: me
    readonly property bool isKeyboardLost: Window.activeFocusItem === Window.contentItem

    function focusFront() {
        const front = dialogs.count ? dialogs.itemAt(dialogs.count - 1) : scene
        if (front && front.item) front.item.forceActiveFocus()
    }
    // After a drop-down or a spinner has gone with the keyboard.
    function regainKeyboard() { if (isKeyboardLost) focusFront() }
    // Who goes on with the mouse has forgotten the button that Tab had reached, and means the lit one by Return.
    function dropFocusRing() {
        if (!(Window.activeFocusItem instanceof Press)) return
        Window.activeFocusItem.focus = false
        focusFront()
    }

    color: Theme.ground

    Binding { target: Theme; property: "moves"; value: v.animates.value }
    Binding { target: Theme; property: "narrow"; value: me.Window.width < 420 }
    Binding { target: Theme; property: "low"; value: me.Window.height < 720 }
    onIsKeyboardLostChanged: Qt.callLater(regainKeyboard)

    Look {
        id: scene
        field: v.scene
        reuses: false
        visible: v.dialogs.value === 0
        anchors.fill: parent
        onItemChanged: if (item && visible) item.forceActiveFocus()
        onVisibleChanged: if (visible) {
            if (item) item.forceActiveFocus()
            echoes.hasFrontChanged = true
            comeBack.restart()
        }
        // Slow at first, so that it doesn't flash up between two dialogs.
        NumberAnimation on opacity { id: comeBack; running: false; from: 0; to: 1; duration: Theme.quick; easing.type: Easing.InQuad }
    }
    Repeater {
        id: dialogs
        model: v.dialogs.rows
        ScreenItem {
            required screen
            required property int index
            readonly property Item inFront: visible ? item : null

            anchors.fill: parent
            reuses: false
            visible: index === v.dialogs.value - 1
            onInFrontChanged: if (inFront) {
                inFront.forceActiveFocus()
                echoes.hasFrontChanged = true
            }
        }
    }
    Repeater {
        model: v.overlays.rows
        ScreenItem { required screen; anchors.fill: parent; visible: active; z: 1 }
    }

    // The second half of a double tap was meant for what is gone now, and a finger that drums on
    // decides nothing until it has paused. Every other touch passes through.
    MouseArea {
        id: echoes
        objectName: "echoes"
        property real within: Theme.doubleTap
        property bool hasFrontChanged: false
        property real lastTime: 0
        property point lastPlace

        anchors.fill: parent
        z: 2
        onPressed: mouse => {
            me.dropFocusRing()
            const isNear = Math.hypot(mouse.x - lastPlace.x, mouse.y - lastPlace.y) < Theme.touch
            mouse.accepted = hasFrontChanged && isNear && Date.now() - lastTime < within
            const front = dialogs.count ? dialogs.itemAt(dialogs.count - 1).item : null
            hasFrontChanged = mouse.accepted && front instanceof Sheet && front.offersChoice()
            lastTime = Date.now()
            lastPlace = Qt.point(mouse.x, mouse.y)
        }
    }
}
