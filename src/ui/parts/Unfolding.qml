// What is there only while it is open, and takes a moment to get there. Opened by the player, it comes into sight.
import QtQuick
import QtQuick.Layouts
import Game
import "scrolling.js" as Scrolling

Item {
    id: me
    default property alias content: column.data
    property bool open: false
    property bool moves: true            // false while it only takes over another's state
    property real amount: open ? 1 : 0
    property int padding: 0
    property bool arrives: false         // opened by the player, and not in sight yet

    visible: amount > 0
    implicitHeight: Math.round((column.implicitHeight + 2 * padding) * amount)
    clip: amount < 1
    Layout.fillWidth: true
    // What is open from the start stays where it is.
    Component.onCompleted: openChanged.connect(() => arrives = open && moves)
    Connections {
        target: me.arrives && me.amount === 1 ? me.Window.window : null
        // The first picture after the motion, once it is laid out.
        function onAfterAnimating() {
            me.arrives = false
            Scrolling.bringIntoSight(me.parent)
        }
    }
    Behavior on amount { enabled: me.moves; NumberAnimation { duration: Theme.calm; easing.type: Easing.OutCubic } }

    ColumnLayout { id: column; x: me.padding; y: me.padding; width: me.width - 2 * me.padding; spacing: Theme.gap }
}
