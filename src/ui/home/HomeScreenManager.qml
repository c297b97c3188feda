// What stays while the areas change. In a wide window it stands in the middle of its street.
import QtQuick
import QtQuick.Layouts
import Game

Item {
    id: me
    readonly property real columnWidth: Math.min(width, Theme.widest)
    readonly property TextField door: v.advanceBtn.active ? v.advanceBtn : v.newGameBtn

    implicitWidth: 450; implicitHeight: 900
    Accessible.role: Accessible.Pane
    Accessible.name: [door.plain, house.doorNote].join(" ")     // what Return does, and that a year has passed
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
        Look { field: v.playerStats; Layout.leftMargin: Theme.gap; Layout.rightMargin: Theme.gap }
        Item {
            property color accent: v.activePanel.active && v.activePanel.color || Theme.diary
            clip: true
            Layout.fillWidth: true; Layout.fillHeight: true
            Look { field: v.eventLog; anchors.fill: parent }
            Look { field: v.activePanel; anchors.fill: parent }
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
