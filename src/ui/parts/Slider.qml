// How much of something the player wants.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    id: me
    property SliderField field: null
    property bool enabled: !field || field.enabled       // like that of a Press
    property string label: ""
    property real value: field ? field.value : 0
    property real from: field ? field.offers.from : 0
    property real to: field ? field.offers.to : 100
    property real step: (field ? field.offers.step : 1) || (to - from) / 1000
    property string shown: Math.round(value)
    property string ends: ""             // what they mean, for a screen reader: "Steal to Block"
    property string follows: ""          // what the amount leads to, for a screen reader: "costs $300"
    property var next: null              // direction => ..., where only some amounts count: keys go from one to the next, and what is let go falls back to one
    property bool headed: true           // whether the label and the amount stand above it, or are only heard
    property color accent: field && field.color || Theme.accentOf(this)
    readonly property string heard: follows ? shown + ", " + follows : shown
    readonly property real share: finger.held >= 0 ? finger.held : (value - from) / (to - from) || 0

    function set(amount) {
        if (!enabled) return
        const next = amount >= to ? to : Math.max(from, Math.min(to, from + Math.round((amount - from) / step) * step))
        if (field) field.value = next
        else value = next
    }

    visible: !field || field.active
    spacing: 0
    Layout.fillWidth: true
    onHeardChanged: if (track.activeFocus) Theme.outcome = heard

    RowLayout {
        visible: me.headed
        Accessible.ignored: true         // The track says it.
        Words { text: me.label; color: me.enabled ? Theme.text : Theme.soft; font.weight: Font.Medium; wrapMode: Text.NoWrap; elide: Text.ElideRight }
        Words { id: amount; text: !me.enabled && me.field && me.field.need || me.shown; color: me.enabled ? me.accent : Theme.soft; font.weight: Font.Bold; Layout.fillWidth: false }
    }
    Reachable {
        id: track
        // So many presses cross it, however fine its steps are.
        function stride(presses) { return me.step * Math.max(1, Math.floor((me.to - me.from) / me.step / presses)) }
        function move(steps, presses = 100) { me.next ? me.next(steps) : me.set(me.value + steps * stride(presses)) }

        implicitHeight: Theme.touch
        Layout.fillWidth: true
        activeFocusOnTab: true
        property bool enabled: me.enabled
        reachable: enabled || keepsKeyboard || Theme.isHeard
        Keys.onLeftPressed: move(-1)
        Keys.onRightPressed: move(1)
        Keys.onPressed: event => {
            const leaps = {
                [Qt.Key_Home]: () => me.set(me.from), [Qt.Key_End]: () => me.set(me.to),
                [Qt.Key_PageUp]: () => move(1, 10), [Qt.Key_PageDown]: () => move(-1, 10)
            }
            event.accepted = me.enabled && event.key in leaps
            if (event.accepted) leaps[event.key]()
        }
        Accessible.role: Accessible.Slider
        Accessible.name: [me.label || "Amount", me.enabled ? me.heard : amount.text].join(", ")
        Accessible.description: me.ends

        Rectangle { width: parent.width; height: 8; radius: 4; color: Theme.line; anchors.verticalCenter: parent.verticalCenter }
        Rectangle { width: knob.x + 14; height: 8; radius: 4; color: me.enabled ? me.accent : Theme.line; anchors.verticalCenter: parent.verticalCenter }
        Rectangle {
            id: knob
            x: (parent.width - width) * me.share
            width: 28; height: 28; radius: 14
            anchors.verticalCenter: parent.verticalCenter
            color: me.enabled ? Theme.text : Theme.line
            border { width: track.activeFocus ? 4 : 0; color: me.accent }
        }
        // A finger that only passes through while it scrolls the page moves nothing.
        MouseArea {
            id: finger
            property point pressedAt
            property real held: -1       // where it holds a knob that will fall back
            enabled: me.enabled
            function follow(mouse) {
                const at = Math.max(0, Math.min(1, (mouse.x - 14) / (width - 28)))
                if (me.next) held = at
                me.set(me.from + at * (me.to - me.from))
            }

            anchors.fill: parent
            onPressed: mouse => { pressedAt = mapToItem(null, mouse.x, mouse.y); preventStealing = false }
            onPositionChanged: mouse => {
                const at = mapToItem(null, mouse.x, mouse.y)
                if (Math.abs(at.x - pressedAt.x) > Math.max(Theme.tight, Math.abs(at.y - pressedAt.y))) preventStealing = true
                if (preventStealing) follow(mouse)
            }
            onReleased: mouse => { follow(mouse); held = -1 }
            onCanceled: held = -1
        }
    }
}
