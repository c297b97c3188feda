// The title: a street at dusk, and one light on with nobody there yet. A low window gets a lower house, which stands beside the
// name on a phone on its side.
import QtQuick
import Game

Item {
    id: me
    readonly property real columnWidth: Math.min(width, Theme.widest)
    readonly property real columnX: (width - columnWidth) / 2
    readonly property bool loading: v.progressText.active
    readonly property bool low: height < 720
    property bool awake: false           // the name is drawn first, then the lights come on
    readonly property int letters: height < Theme.leastUpright ? 48 : low ? 60 : 84

    implicitWidth: 450; implicitHeight: 900
    Keys.onPressed: event => {
        event.accepted = [Qt.Key_Return, Qt.Key_Enter, Qt.Key_Space].includes(event.key)
        if (event.accepted && !event.isAutoRepeat) (v.retryBtn.active ? v.retryBtn : v.newLifeBtn).click()
    }

    Connections { target: me.awake ? null : me.Window.window; function onFrameSwapped() { lights.start() } }
    Timer { id: lights; interval: 50; onTriggered: me.awake = true }

    // The moon: a disc and the dark that covers most of it.
    Rectangle {
        x: me.columnX + (Theme.lies ? 200 : me.columnWidth - 112); y: name.y + me.letters * 1.24; width: 44; height: 44; radius: 22
        color: Theme.sill
        Rectangle { x: -12; y: -8; width: 44; height: 44; radius: 22; color: Theme.ground }
    }
    Street { active: me.awake; width: parent.width; y: Math.max(house.y - Theme.edge, pavement.y - height) }
    Column {
        id: name
        x: me.columnX + Theme.room; y: Theme.head + (me.height < 320 ? Theme.gap : me.low ? Theme.room : 64)
        Accessible.role: Accessible.Heading
        Accessible.name: "Brindle Life"
        LitWord { before: "Br"; after: "ndle"; size: me.letters }
        LitWord { before: "L"; after: "fe"; size: me.letters }
        Body {
            width: me.columnWidth - 2 * Theme.room
            text: me.loading ? v.titleText.value : "Somebody has to be you."
            story: true; color: Theme.soft
            topPadding: Theme.edge
            elide: Text.ElideRight; maximumLineCount: 1
        }
    }

    Rectangle {
        id: house
        readonly property real room: pavement.y - name.y - name.height - Theme.touch
        readonly property int floors: Math.max(1, Math.min(3, Math.floor((room - 32) / 100)))

        visible: Theme.lies || room >= 100     // or it would stand before the name
        anchors { bottom: pavement.top; horizontalCenter: parent.horizontalCenter; horizontalCenterOffset: Theme.lies ? me.columnWidth / 4 : 0 }
        width: Theme.lies ? 264 : Math.min(362, me.width - 2 * Theme.room)
        height: Math.max(124, Math.min(room, floors * 100 + 68))
        color: Theme.wall
        Rectangle { x: parent.width - 110; y: -36; width: 36; height: 36; color: Theme.wall }
        Rectangle { x: -12; y: -4; width: parent.width + 24; height: 12; radius: 2; color: Theme.raised }
        Loader { anchors.fill: parent; source: me.awake ? "TitleTenants.qml" : ""; onLoaded: item.floors = Qt.binding(() => house.floors) }
    }
    Rectangle {
        id: pavement
        anchors.bottom: parent.bottom
        width: parent.width; height: 156 + Theme.foot
        color: Theme.ground
        Rectangle { width: parent.width; height: 4; color: Theme.raised }
        Item {
            anchors { centerIn: parent; verticalCenterOffset: 2 - Theme.foot / 2 }
            width: me.columnWidth - 2 * Theme.edge
            Waiting { anchors.centerIn: parent; width: parent.width; visible: me.loading; text: v.progressText.value }
            // Who has a life to go on with never needs these.
            Loader {
                anchors.centerIn: parent
                width: parent.width
                active: !me.loading
                source: "TitleButtons.qml"
            }
        }
    }
    Caption {
        anchors { right: parent.right; rightMargin: Theme.edge; top: parent.top; topMargin: Theme.head + Theme.gap }
        field: v.versionText
        font.pixelSize: Theme.small
    }
}
