// A list as a grid that scrolls. Its cells are all equally large.
import QtQuick
import QtQuick.Layouts
import Game
import "scrolling.js" as Scrolling

GridView {
    id: me
    property ListField field: null
    property int columns: 3
    property real tileHeight: cellWidth - Theme.near      // square, unless it is set
    property real most: 400              // how high it asks to be, where nothing gives it a height
    property bool startsInSight: false   // Tab comes to what one has scrolled to, and otherwise to the first row

    function turnPage(pages) { Scrolling.byPages(me, pages) }     // for a screen reader
    function showRow(index) { Scrolling.place(me, () => positionViewAtIndex(index, GridView.Beginning)) }
    function scrollAsAsked() {
        if (!field || field.scrollIndex < 0) return
        positionViewAtIndex(field.scrollIndex, GridView.Contain)
        startsInSight = field.scrollIndex > 0
    }

    model: field ? field.rows : null
    visible: !field || field.active
    implicitHeight: Math.min(Math.ceil(count / columns) * cellHeight, most)
    cellWidth: Math.max(Theme.touch, Math.floor((width - Theme.near) / columns))      // The thumb lies beside them.
    cellHeight: tileHeight + Theme.near
    reuseItems: true
    cacheBuffer: 0
    clip: true
    boundsBehavior: Flickable.StopAtBounds
    currentIndex: -1                     // Such a row would keep the keyboard far out of sight.
    onCurrentIndexChanged: currentIndex = -1
    highlightFollowsCurrentItem: false   // Nothing shows it, and its way is drawn for seconds.
    keyNavigationEnabled: false          // Arrow keys scroll.
    delegate: Item {
        id: cell
        required property var screen
        width: me.cellWidth; height: me.cellHeight
        property bool isKept: false
        GridView.onPooled: follower.putAway(cell)
        GridView.onReused: { isKept = false; enabled = true }
        ScreenItem { screen: cell.screen; anchors { fill: parent; margins: Theme.near / 2 } }
    }
    Layout.fillWidth: true
    Layout.fillHeight: true
    Layout.margins: -Theme.near / 2; Layout.rightMargin: -Theme.gap      // the room around its cells, and for the thumb
    activeFocusOnTab: !activeFocus       // Tab goes on to a row, also where none with a control is in sight.
    onMovementStarted: startsInSight = true
    Component.onCompleted: Qt.callLater(scrollAsAsked)
    Connections { target: me.field; function onScrollAsked() { Qt.callLater(me.scrollAsAsked) } }
    Fade { list: me; parent: me; inset: 5 }
    FollowFocus { id: follower; list: me }
}
