// A list that scrolls. Only what is in sight exists, and is used again for the next record.
import QtQuick
import QtQuick.Layouts
import Game
import "scrolling.js" as Scrolling

ListView {
    id: me
    property ListField field: null
    property real most: 400              // how high it asks to be, where nothing gives it a height
    property bool startsInSight: false   // Tab comes to what one has scrolled to, and otherwise to the first row
    property int padding: 0              // beside the rows: there the thumb lies, and not on them. In a layout they keep their width

    function place(find) { Scrolling.place(me, find) }
    function turnPage(pages) { Scrolling.byPages(me, pages) }     // for a screen reader
    function showRow(index) { Scrolling.place(me, () => positionViewAtIndex(index, ListView.Beginning)) }
    // Before its rows are made, a view takes the first one's place for its beginning, and not that of its header.
    function showHeader() {
        forceLayout()
        positionViewAtBeginning()
        contentY -= topMargin
    }
    // A header that grows or shrinks stays in sight where it was.
    property real beginning: 0
    onOriginYChanged: {
        if (header && contentY <= beginning) contentY = originY
        beginning = originY
    }
    function scrollAsAsked() {
        if (!field || field.scrollIndex < 0) return
        positionViewAtIndex(field.scrollIndex, ListView.Contain)
        startsInSight = field.scrollIndex > 0
    }

    objectName: "rows"
    model: field ? field.rows : null
    visible: !field || field.active
    implicitHeight: count ? Math.min(Math.max(contentHeight, Theme.touch), most) : 0
    spacing: Theme.tight
    reuseItems: true
    cacheBuffer: 0
    contentX: -padding                   // A view gives its rows no other x than 0.
    clip: true
    boundsBehavior: Flickable.StopAtBounds
    currentIndex: -1                     // Such a row would keep the keyboard far out of sight.
    onCurrentIndexChanged: currentIndex = -1
    highlightFollowsCurrentItem: false   // Nothing shows it, and its way is drawn for seconds.
    keyNavigationEnabled: false          // Arrow keys scroll.
    delegate: ScreenItem {
        id: row
        required screen
        width: me.width - 2 * me.padding
        property bool isKept: false
        ListView.onPooled: follower.putAway(row)
        ListView.onReused: { isKept = false; enabled = true }
    }
    Layout.fillWidth: true
    Layout.fillHeight: true
    Layout.leftMargin: -padding; Layout.rightMargin: -padding
    activeFocusOnTab: !activeFocus       // Tab goes on to a row, also where none with a control is in sight.
    onMovementStarted: startsInSight = true
    Component.onCompleted: Qt.callLater(scrollAsAsked)
    Connections { target: me.field; function onScrollAsked() { Qt.callLater(me.scrollAsAsked) } }
    Fade { list: me; parent: me; inset: Math.max(1, me.padding / 2 - 1) }
    FollowFocus { id: follower; list: me }
}
