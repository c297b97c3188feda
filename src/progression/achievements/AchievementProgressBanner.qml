// How many goals are reached, and whose are shown.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    spacing: Theme.tight

    Landmark {
        place: "monument"; name: "Achievements"; rank: `${v.lpText.value} life points claimed`
        figureName: "Completed"; figure: v.completedText.value
        corner: IconButton { field: v.helpButton; icon: "help-circle"; color: Theme.diary }
    }
    ListView {
        id: filters
        readonly property int chosen: v.filterButtons.value
        function showChosen() { positionViewAtIndex(Math.max(0, chosen), ListView.Center) }

        model: v.filterButtons.offers.length
        orientation: ListView.Horizontal
        boundsBehavior: Flickable.StopAtBounds
        implicitHeight: Theme.touch; spacing: 6; cacheBuffer: 1000
        Layout.fillWidth: true
        onChosenChanged: showChosen()
        onWidthChanged: Qt.callLater(showChosen)

        // A mouse's wheel only turns up and down, and half of the careers lie beyond the edge.
        MouseArea {
            parent: filters
            anchors.fill: parent
            acceptedButtons: Qt.NoButton
            Accessible.ignored: true
            onWheel: wheel => {
                const step = -(wheel.angleDelta.x || wheel.angleDelta.y), last = filters.originX + filters.contentWidth - width
                wheel.accepted = step > 0 ? !filters.atXEnd : !filters.atXBeginning
                if (wheel.accepted) filters.contentX = Math.max(filters.originX, Math.min(last, filters.contentX + step))
            }
        }
        delegate: Press {
            id: filter
            readonly property var option: v.filterButtons.offers[index] || { text: "", picture: "" }
            readonly property bool open: index === filters.chosen
            readonly property bool locked: option.picture === "lock"
            readonly property color ink: open ? Theme.onLight : locked ? Theme.soft : Theme.text

            label: option.text
            width: words.width + Theme.room; height: Theme.touch
            Accessible.role: Accessible.PageTab
            Accessible.selected: open
            Accessible.description: locked ? "Locked" : ""
            onClicked: v.filterButtons.value = index
            onActiveFocusChanged: if (activeFocus) filters.positionViewAtIndex(index, ListView.Contain)

            Rectangle { anchors { fill: parent; topMargin: 4; bottomMargin: 4 } radius: height / 2; color: filter.open ? filter.accent : filter.pressed ? Theme.line : Theme.wall }
            Row {
                id: words
                anchors.centerIn: parent
                spacing: 6
                Picture { name: filter.option.picture; size: 16; color: filter.ink; edgeOn: filter.open ? "light" : "dark"; anchors.verticalCenter: parent.verticalCenter }
                Words { text: filter.label; color: filter.ink; font { pixelSize: Theme.caption; weight: Font.DemiBold } }
            }
        }
    }
    ListRow {
        field: v.bannerBtn
        picture: v.bannerIcon.value
        raised: true; least: 60
        tail: Picture { name: "chevron-right"; size: 20; color: Theme.soft }
    }
    Fact { visible: v.placeHolderText.active; icon: "lock"; text: v.placeHolderText.value; Layout.margins: Theme.near }
}
