// A stack of profiles. The top one follows the finger, and flies off to the right for a like or to the left for none.
// The buttons and the arrow keys throw it the same way.
import QtQuick
import QtQuick.Layouts
import Game

FocusScope {
    id: me
    property color accent: Theme.social
    readonly property real decisive: card.width * 0.3     // let go beyond this, and the card flies
    readonly property real rate: Math.max(-1, Math.min(1, card.x / decisive))

    // The card is answered once it is out of sight. A second throw doesn't wait for the first.
    function fling(side) {
        flight.complete()
        if (!v.topCard.active) return
        settle.stop()
        hint.stop()
        flight.side = side
        flight.start()
    }

    implicitWidth: 450
    implicitHeight: 900
    Accessible.role: Accessible.Dialog
    Keys.onLeftPressed: event => { if (!event.isAutoRepeat) fling(-1) }
    Keys.onRightPressed: event => { if (!event.isAutoRepeat) fling(1) }
    Keys.onEscapePressed: v.closeBtn.click()
    Keys.onBackPressed: v.closeBtn.click()

    Rectangle { anchors.fill: parent; color: Theme.ground }
    MouseArea { anchors.fill: parent }

    ColumnLayout {
        id: column
        z: 1                             // A card flies over what stands in the corner.
        width: Math.min(parent.width, Theme.widest) - 2 * Theme.edge
        anchors { horizontalCenter: parent.horizontalCenter; top: parent.top; bottom: parent.bottom; topMargin: Theme.head + Theme.gap; bottomMargin: Theme.foot + Theme.edge }
        spacing: me.height < 320 ? Theme.tight : Theme.gap

        RowLayout {
            spacing: Theme.near
            Layout.minimumHeight: Theme.touch; Layout.rightMargin: corner.width + Theme.near
            Picture { name: "heart"; color: me.accent }
            Title { field: v.titleText; Layout.fillWidth: false }
            Caption { field: v.countText }
        }
        Item {
            id: stack
            z: 1
            Layout.fillWidth: true
            Layout.fillHeight: true
            Layout.bottomMargin: Theme.corner

            Note {
                anchors.centerIn: parent
                width: parent.width
                visible: v.noMatchesText.active
                picture: "💌"; text: v.noMatchesText.value
            }
            Look {
                field: v.nextCard
                width: stack.width; height: stack.height
                y: Theme.gap * (1 - Math.abs(me.rate))
                scale: 0.92 + 0.08 * Math.abs(me.rate)
                transformOrigin: Item.Bottom
                readonly property string says: "More are waiting"
            }
            Item {
                id: card
                visible: v.topCard.active
                width: stack.width; height: stack.height
                rotation: 16 * x / Math.max(1, width)
                transformOrigin: Item.Bottom

                Look { field: v.topCard; anchors.fill: parent }
                SwipeStamp { text: v.likeButton.value; ink: Theme.gain; opacity: me.rate; rotation: -12; x: Theme.edge; y: Theme.room }
                SwipeStamp { text: v.dislikeButton.value; ink: Theme.loss; opacity: -me.rate; rotation: 12; x: parent.width - width - Theme.edge; y: Theme.room }
                Swiper {
                    carries: card
                    reach: me.decisive
                    enabled: !flight.running
                    onPressed: { hint.stop(); settle.stop() }
                    onSwipeLeft: me.fling(-1)
                    onSwipeRight: me.fling(1)
                    onFellShort: settle.start()
                }
            }
        }
        RowLayout {
            spacing: Theme.near
            QuietButton { label: v.dislikeButton.value; icon: "close"; enabled: v.dislikeButton.enabled; onClicked: me.fling(-1) }
            PrimaryButton { label: v.likeButton.value; icon: "heart"; enabled: v.likeButton.enabled; onClicked: me.fling(1) }
        }
    }
    // Below the card in the order of reading, so that a dialog that opens tells who is on it.
    RowLayout {
        id: corner
        anchors { top: column.top; right: column.right }
        spacing: Theme.near
        IconButton { field: v.prefButton; icon: "settings" }
        IconButton { field: v.closeBtn; icon: "close"; label: "Close" }
    }

    NumberAnimation { id: settle; target: card; property: "x"; to: 0; duration: Theme.calm; easing.type: Easing.OutBack }
    SequentialAnimation {
        id: flight
        property int side: 1

        NumberAnimation { target: card; property: "x"; to: flight.side * me.width * 1.2; duration: Theme.calm; easing.type: Easing.InQuad }
        ScriptAction {
            script: {
                (flight.side > 0 ? v.likeButton : v.dislikeButton).click()
                card.x = 0
            }
        }
    }
    // The first card nods to both sides, to show that it moves.
    SequentialAnimation {
        id: hint
        running: true

        PauseAnimation { duration: 4 * Theme.calm }
        NumberAnimation { target: card; property: "x"; to: Theme.room; duration: Theme.calm; easing.type: Easing.OutQuad }
        NumberAnimation { target: card; property: "x"; to: -Theme.room; duration: 2 * Theme.calm; easing.type: Easing.InOutQuad }
        NumberAnimation { target: card; property: "x"; to: 0; duration: Theme.calm; easing.type: Easing.InQuad }
    }
}
