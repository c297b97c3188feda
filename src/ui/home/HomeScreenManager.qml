// What stays while the areas change. In a wide window it stands in the middle of its street, and in a low one the house is beside it.
import QtQuick
import QtQuick.Layouts
import Game
import "../parts/keyboard.js" as Keyboard

Item {
    id: me
    readonly property real room: width - (Theme.lies ? house.width : 0)         // for the column and its street
    readonly property real columnWidth: Math.min(room, Theme.widest)
    readonly property bool isPageAlone: height < Theme.leastUpright && v.activePanel.active    // An open area needs the room.
    readonly property Item page: area
    readonly property TextField door: v.advanceBtn.active ? v.advanceBtn : v.newGameBtn

    // The one that Return presses where nobody has gone to a control.
    function pressFor() { return house.gate }
    // A press has opened that tab, and its page has the keyboard from now on.
    function enter(tab) {
        const wasPressed = tab.activeFocus, inside = Keyboard.controlsIn(area)
        const first = inside.find(control => control.enabled) || inside[0] || tab
        const next = first.open === false ? inside.find(control => control.open) : first
        next.forceActiveFocus()
        if (v.activePanel.active || !wasPressed) Theme.page = area     // The diary's own tab tells the last year.
    }

    implicitWidth: 450; implicitHeight: 900
    // Of a mere pane readers read all that is in it, and of a layered one the name before each control in it.
    Accessible.role: Accessible.Client
    // What Return does, and that a year has passed. While it passes there is nothing new to say.
    Accessible.name: house.doorNote ? "Age " + house.doorNote : door.plain
    enabled: !v.fullscreenBlocker.active
    onEnabledChanged: if (enabled && visible) forceActiveFocus()
    Keys.onPressed: event => {
        event.accepted = activeFocus && [Qt.Key_Return, Qt.Key_Enter, Qt.Key_Space].includes(event.key)
        if (event.accepted) Theme.showsKeys = true
        if (event.accepted && !event.isAutoRepeat) door.click()
    }

    Street {
        active: me.room > Theme.widest + 2 * Theme.touch
        width: me.room
        anchors.bottom: column.bottom
        Rectangle { z: 1; visible: parent.active; anchors.centerIn: parent; width: me.columnWidth; height: parent.height; color: Theme.ground }
    }
    ColumnLayout {
        id: column
        anchors { top: parent.top; topMargin: Theme.head; bottom: Theme.lies ? house.bottom : house.top; bottomMargin: Theme.lies ? Theme.foot : 0 }
        x: (me.room - width) / 2; width: me.columnWidth
        spacing: 0

        TopBar { visible: !me.isPageAlone }
        Look { field: v.playerStats; visible: field.active && !me.isPageAlone; Layout.leftMargin: Theme.gap; Layout.rightMargin: Theme.gap }
        Item {
            id: area
            property color accent: v.activePanel.active && v.activePanel.color || Theme.diary

            clip: true
            Keys.onEscapePressed: {
                const tab = Keyboard.controlsIn(house).find(tab => tab.open)
                if (tab) tab.forceActiveFocus()
            }
            Layout.fillWidth: true; Layout.fillHeight: true
            Look { field: v.eventLog; anchors.fill: parent }
            Look { id: panel; field: v.activePanel; anchors.fill: parent }
        }
    }
    House {
        id: house
        anchors { right: parent.right; bottom: parent.bottom; bottomMargin: v.bannerPlaceholder.value }
        width: Theme.lies ? implicitWidth : parent.width
        tower: Theme.lies ? parent.height - v.bannerPlaceholder.value : 0
        windows: v.sideTabs
        door: me.door
        doorNote: v.advanceBtn.active ? v.nextAgeText.value : ""
    }
}
