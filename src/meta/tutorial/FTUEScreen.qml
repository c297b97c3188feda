// Finds the control that a step tells of, wherever its own look has put it, and follows it. Any touch or key goes on.
import QtQuick
import QtQuick.Layouts
import Game

Item {
    id: me
    readonly property color accent: Theme.lamp
    readonly property var wanted: v.anchor.value.split(":")
    property Item target: null

    function isWanted(item) {
        const [name, label] = wanted
        return (!name || item.field instanceof AnyField && item.field.objectName === name)
            && (!label || item instanceof Press && item.label === label)
    }
    function findIn(item) {
        if (!item.visible || item === me) return null
        if (isWanted(item)) return item instanceof Repeater ? item.itemAt(0) : item
        for (const child of Array.from(item.children)) {
            const found = findIn(child)
            if (found) return found
        }
        return null
    }
    function rectIn(outer, item) { return item.mapToItem(outer, 0, 0, item.width, item.height) }
    // The home screen has a house beside its page in a low window, a dialog none.
    function roomAround(item) {
        while (item && !item.enter) item = item.parent
        return item ? item.room : light.width
    }
    // On a short screen it may lie below the fold. On the lowest it goes to the top, or the card would cover it.
    function bringIntoSight(item) {
        for (let list = item.parent; list; list = list.parent) {
            if (!(list instanceof Flickable) || list.contentHeight <= list.height) continue
            const place = rectIn(list, item), below = place.y + place.height + Theme.near - list.height
            const step = place.y < 0 || me.height < Theme.leastUpright && place.y > Theme.touch ? place.y : Math.max(0, Math.min(below, place.y))
            list.contentY = Math.min(list.contentY + step, list.originY + list.contentHeight + list.bottomMargin - list.height)
        }
    }
    function follow() {
        if (!target || !target.visible) target = v.anchor.value && Window.contentItem ? findIn(Window.contentItem) : null
        if (target) bringIntoSight(target)
        light.spot = target ? rectIn(light, target) : Qt.rect(0, 0, 0, 0)
        light.farthest = roomAround(target)
    }

    implicitWidth: 450; implicitHeight: 900
    Accessible.role: Accessible.Dialog   // here, where the keyboard is, or a screen reader stays silent
    onWantedChanged: {
        target = null
        Qt.callLater(follow)
    }
    Keys.onPressed: event => {
        event.accepted = true
        // Whoever has a keyboard may take "Press the tab" at its word.
        const goesOn = [Qt.Key_Return, Qt.Key_Enter, Qt.Key_Space, Qt.Key_Tab, Qt.Key_Escape, Qt.Key_Back].includes(event.key)
        if (goesOn && !event.isAutoRepeat) v.clickToContinueBtn.click()
    }

    Timer { interval: 50; repeat: true; running: me.Window.window !== null; triggeredOnStart: true; onTriggered: me.follow() }
    MouseArea { anchors.fill: parent; Accessible.ignored: true; onClicked: v.clickToContinueBtn.click(); onWheel: {} }
    // Stands where the light falls, for whoever asks the window for the anchor's place.
    Item {
        readonly property AnyField field: v.anchor
        visible: light.hasSpot
        x: light.spot.x; y: light.spot.y; width: light.spot.width; height: light.spot.height
    }
    Spotlight {
        id: light
        anchors.fill: parent
        showsBelow: v.showsPage.value

        RowLayout {
            spacing: Theme.edge
            LitWindow { picture: v.icon.value; size: Theme.narrow ? 48 : 60; Layout.alignment: Qt.AlignTop }
            ColumnLayout {
                spacing: Theme.tight
                Title { field: v.titleText }
                Body { field: v.descText }
            }
        }
        Meter { field: v.delayBar; Accessible.ignored: true; tone: me.accent; implicitHeight: Theme.tight; Layout.topMargin: Theme.tight }
        Press {
            id: prompt
            field: v.clickToContinueBtn
            activeFocusOnTab: false
            implicitHeight: words.implicitHeight
            Layout.fillWidth: true
            Words {
                id: words
                width: parent.width
                opacity: prompt.enabled ? 1 : 0
                text: prompt.label; color: me.accent
                font.weight: Font.DemiBold; horizontalAlignment: Text.AlignHCenter
            }
        }
    }
}
