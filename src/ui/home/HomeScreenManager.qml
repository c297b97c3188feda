// What stays while the areas change. In a wide window it stands in the middle of its street.
import QtQuick
import QtQuick.Layouts
import Game

Item {
    id: me
    readonly property real columnWidth: Math.min(width, Theme.widest)
    readonly property TextField door: v.advanceBtn.active ? v.advanceBtn : v.newGameBtn

    implicitWidth: 450; implicitHeight: 900
    // Of a mere pane readers read all that is in it, and of a layered one the name before each control in it.
    Accessible.role: Accessible.Client
    // What Return does, and that a year has passed. While it passes there is nothing new to say.
    Accessible.name: house.doorNote ? "Age " + house.doorNote : door.plain
    enabled: !v.fullscreenBlocker.active
    onEnabledChanged: if (enabled && visible) forceActiveFocus()
    Keys.onPressed: event => {
        event.accepted = [Qt.Key_Return, Qt.Key_Enter, Qt.Key_Space].includes(event.key)
        if (event.accepted) Theme.showsKeys = true
        if (event.accepted && !event.isAutoRepeat) door.click()
    }

    Street {
        active: me.width > Theme.widest + 2 * Theme.touch
        anchors { left: parent.left; right: parent.right; bottom: house.top }
        Rectangle { z: 1; visible: parent.active; anchors.centerIn: parent; width: me.columnWidth; height: parent.height; color: Theme.ground }
    }
    ColumnLayout {
        anchors { top: parent.top; topMargin: Theme.head; bottom: house.top; horizontalCenter: parent.horizontalCenter }
        width: me.columnWidth
        spacing: 0

        TopBar {}
        // On a phone that lies on its side, an open area needs the room.
        Look { field: v.playerStats; visible: field.active && !(me.height < 480 && v.activePanel.active); Layout.leftMargin: Theme.gap; Layout.rightMargin: Theme.gap }
        Item {
            id: area
            property color accent: v.activePanel.active && v.activePanel.color || Theme.diary
            readonly property Item opened: v.activePanel.active ? panel.item : null
            property Item openedBy: null     // the tab that a key has pressed

            function takeKeyboard() {
                const holds = item => item && (item === area || holds(item.parent))
                const inside = []
                let next = Window.activeFocusItem === openedBy ? nextItemInFocusChain() : null
                for (; holds(next) && !inside.includes(next) && !next.enabled; next = next.nextItemInFocusChain()) inside.push(next)
                const first = holds(next) ? next : inside[0]
                if (first) first.forceActiveFocus()
            }

            clip: true
            onOpenedChanged: {
                const pressed = Window.activeFocusItem
                openedBy = opened && pressed instanceof Press && pressed.field !== me.door ? pressed : null
                if (openedBy) laidOut.restart()
            }
            Keys.onEscapePressed: event => {
                event.accepted = openedBy !== null
                if (openedBy) openedBy.forceActiveFocus()
            }
            Timer { id: laidOut; interval: 50; onTriggered: { area.takeKeyboard(); Theme.page = area } }
            Layout.fillWidth: true; Layout.fillHeight: true
            Look { field: v.eventLog; anchors.fill: parent }
            Look { id: panel; field: v.activePanel; anchors.fill: parent }
        }
    }
    House {
        id: house
        anchors { left: parent.left; right: parent.right; bottom: parent.bottom; bottomMargin: v.bannerPlaceholder.value }
        windows: v.sideTabs
        door: me.door
        doorNote: v.advanceBtn.active ? v.nextAgeText.value : ""
    }
}
