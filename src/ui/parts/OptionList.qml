// The open DropDown: its options at the thumb, and a line to search them when they are many.
import QtQuick
import QtQuick.Layouts
import Game

FocusScope {
    id: me
    property string title: ""
    property var options: []
    property int current: -1
    property color accent: Theme.lamp
    signal picked(int index)
    signal closed()

    readonly property int rowHeight: 52
    readonly property bool searches: options.length > 12
    readonly property var plainTexts: options.map(option => plain(option.text))
    // The indexes of what the search finds; those that begin with it come first.
    readonly property var found: {
        const sought = plain(search.text).trim()
        const all = plainTexts.map((_, index) => index)
        return all.filter(i => plainTexts[i].startsWith(sought)).concat(all.filter(i => plainTexts[i].indexOf(sought) > 0))
    }
    property int marked: Math.max(0, current)            // of `found`: where the keyboard is
    property bool byKey: false
    readonly property string told: !byKey ? "" : found.length ? (options[found[marked]] || {}).text || "" : "Nothing by that name"

    function plain(text) { return text.replace(/<[^>]*>/g, "").normalize("NFD").replace(/[\u0300-\u036f]/g, "").toLowerCase() }
    function showMarked() { list.positionViewAtIndex(marked, ListView.Center) }
    function mark(place) {
        byKey = true
        marked = Math.max(0, Math.min(found.length - 1, place))
        list.positionViewAtIndex(marked, ListView.Contain)
    }

    Accessible.role: Accessible.PopupMenu
    Accessible.name: title
    Accessible.description: searches ? "Type to search" : ""
    onToldChanged: Theme.outcome = told
    onPicked: byKey = false              // or a screen reader is told once more of a word that is gone
    onClosed: byKey = false
    Component.onCompleted: {
        forceActiveFocus()
        Qt.callLater(showMarked)         // By its name, or it would be called even after the list has closed.
    }
    Keys.onPressed: event => {
        const steps = { [Qt.Key_Up]: -1, [Qt.Key_Backtab]: -1, [Qt.Key_Down]: 1, [Qt.Key_Tab]: 1, [Qt.Key_PageUp]: -8, [Qt.Key_PageDown]: 8 }
        event.accepted = true
        if (event.key in steps) mark(marked + steps[event.key])
        else if (event.key === Qt.Key_Escape || event.key === Qt.Key_Back) closed()
        else if (event.key === Qt.Key_Return || event.key === Qt.Key_Enter) { if (found.length && !event.isAutoRepeat) picked(found[marked]) }
        else if (searches && event.text > " ") search.typeOn(event.text)
    }

    Rectangle { anchors.fill: parent; color: Theme.tint(Theme.ground, 0.8) }
    MouseArea { anchors.fill: parent; onClicked: me.closed(); onWheel: {} Accessible.ignored: true }
    Rectangle {
        readonly property color surface: color
        readonly property real most: me.height - Theme.head - 2 * Theme.room
        width: Math.min(parent.width, Theme.widest)
        height: (me.searches ? most : Math.min(most, column.implicitHeight + 2 * Theme.gap + Theme.foot)) + Theme.cornerSheet
        anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: -Theme.cornerSheet }
        radius: Theme.cornerSheet
        color: Theme.wall
        border { width: 1; color: Theme.line }
        NumberAnimation on anchors.bottomMargin { from: -Theme.cornerSheet - 40; to: -Theme.cornerSheet; duration: Theme.quick; easing.type: Easing.OutCubic }

        MouseArea { anchors.fill: parent }
        ColumnLayout {
            id: column
            anchors { fill: parent; margins: Theme.gap; bottomMargin: Theme.gap + Theme.cornerSheet + Theme.foot }
            spacing: Theme.near
            RowLayout {
                Title { text: me.title; Layout.leftMargin: Theme.gap }
                IconButton { icon: "close"; label: "Close"; onClicked: me.closed() }
            }
            Input {
                id: search
                visible: me.searches
                icon: "magnify"; hint: "Search"
                leadsOn: false
                Layout.leftMargin: Theme.near; Layout.rightMargin: Theme.near
                onTextChanged: me.mark(0)
            }
            Note { visible: !me.found.length; picture: "🔍"; text: "Nothing by that name."; Layout.topMargin: Theme.room }
            ListView {
                id: list
                model: me.found
                implicitHeight: me.options.length * me.rowHeight
                reuseItems: true
                clip: true
                boundsBehavior: Flickable.StopAtBounds
                Layout.fillWidth: true
                Layout.fillHeight: true
                delegate: Press {
                    id: row
                    required property int index
                    required property int modelData
                    readonly property var option: me.options[modelData] || { text: "" }
                    readonly property bool isCurrent: modelData === me.current
                    label: option.text
                    width: list.width; height: me.rowHeight
                    activeFocusOnTab: false
                    Accessible.role: Accessible.MenuItem
                    Accessible.selected: isCurrent
                    onClicked: me.picked(modelData)
                    Rectangle {
                        anchors.fill: parent
                        radius: row.round
                        color: row.pressed ? Theme.line : row.isCurrent ? Theme.raised : "transparent"
                        border { width: me.byKey && row.index === me.marked ? 2 : 0; color: Theme.text }
                    }
                    RowLayout {
                        anchors { fill: parent; leftMargin: Theme.gap; rightMargin: Theme.gap }
                        spacing: Theme.gap
                        Picture { name: row.option.picture || ""; size: 28; color: me.accent }
                        Words { text: row.label; font.weight: row.isCurrent ? Font.Bold : Font.Medium; maximumLineCount: 2; elide: Text.ElideRight }
                        Picture { name: row.isCurrent ? "check" : ""; color: me.accent }
                    }
                }
                Fade { list: list; parent: list }
            }
        }
    }
}
