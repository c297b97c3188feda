// What everything pressable shares: touch, keys, lock, focus and the screen reader. Buttons, tiles and rows build on it.
import QtQuick
import Game

Reachable {
    id: me
    property AnyField field: null
    property string label: field instanceof TextField ? field.value : ""
    property string need: field ? field.need : ""   // what opens it while it is locked: "Age 23"
    property string extra: field instanceof ButtonField && field.offers || ""     // a second line under the label
    readonly property string secondLine: !enabled && extra && need || extra       // a lock takes the place of the price
    property real round: Theme.corner
    property color accent: Theme.accentOf(this)
    property bool pressed: touch.pressed
    property bool isMain: false          // in a dialog, Return presses it
    property bool numbered: false        // in a dialog, the number keys press these in their order
    property bool pressable: true        // false for one that only shows, without looking locked
    property bool enabled: (!field || field.enabled) && (!parent || parent.enabled)      // locked while it is false
    reachable: enabled || keepsKeyboard || Theme.isHeard
    property bool switches: false        // its field is a toggle, not a button
    signal clicked()

    function click() {
        if (!pressable || !enabled) return
        Theme.pressing()
        if (field) field.click()
        clicked()
    }

    Component.onCompleted: {
        if (field && !(field instanceof (switches ? ToggleField : ButtonField)))
            console.warn(`${me} can't be pressed: ${field} is no ${switches ? "toggle" : "button"}`)
    }

    visible: !field || field.active
    implicitHeight: Theme.touch
    implicitWidth: Theme.touch
    scale: pressed ? 0.98 : 1
    activeFocusOnTab: pressable || activeFocus
    Keys.onPressed: event => {
        event.accepted = [Qt.Key_Return, Qt.Key_Enter, Qt.Key_Space].includes(event.key)
        if (event.accepted && !event.isAutoRepeat && !Theme.isUnread) click()
    }
    Behavior on scale { NumberAnimation { duration: Theme.quick } }

    Accessible.role: !pressable ? Accessible.StaticText : Accessible.checkable ? Accessible.CheckBox : Accessible.Button
    Accessible.name: label
    Accessible.description: enabled ? "" : need

    // Reaches past a small look, so that a finger always gets its 48.
    MouseArea {
        id: touch
        enabled: me.pressable && me.enabled
        anchors { fill: parent; margins: Math.min(0, (Math.min(me.width, me.height) - Theme.touch) / 2) }
        onClicked: me.click()
    }
    Rectangle {
        anchors { fill: parent; margins: -4 }
        z: 1
        visible: me.activeFocus
        radius: me.round + 4
        color: "transparent"
        border { width: 2; color: Theme.text }
    }
}
