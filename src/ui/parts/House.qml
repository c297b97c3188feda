// The way around the game: a house with a window for each area, and the door to the next year.
// Up to five windows are a bungalow, more get a second floor. Beyond ten, the floors scroll. At the side of a low window it is
// a tower of two windows a floor, with the door on the ground.
import QtQuick
import Game

Rectangle {
    id: me
    property ListField windows: null
    property TextField door: null
    property string doorNote: ""         // under the door's label
    property int tower: 0                // its height there
    readonly property Press gate: door
    readonly property int count: windows ? windows.value : 0
    readonly property int floors: tower ? 5 : count > 5 ? 2 : 1
    readonly property int perFloor: tower ? 2 : Math.max(1, Math.min(5, Math.ceil(count / floors)))
    readonly property int floorHeight: tower ? Math.max(Theme.touch, (tower - Theme.head - Theme.foot - 2 * padding - floors * Theme.tight) / (floors + 1))
                                     : floors === 1 ? 68 : Theme.low ? Theme.touch : 60
    readonly property int padding: floors > 1 && Theme.low ? 6 : Theme.gap

    implicitHeight: tower || floors * (floorHeight + Theme.tight) - Theme.tight + 2 * padding + Theme.foot
    implicitWidth: tower ? 148 : 450
    color: Theme.wall

    Rectangle { x: me.tower ? -Theme.near : 0; width: parent.width - x; height: 4; color: Theme.raised }
    Item {
        id: inside
        anchors { top: parent.top; bottom: parent.bottom; horizontalCenter: parent.horizontalCenter }
        anchors { topMargin: me.padding + 2 + (me.tower ? Theme.head : 0); bottomMargin: me.padding - 2 + Theme.foot }
        width: Math.min(me.width, Theme.widest) - 2 * (me.tower || me.perFloor > 3 ? Theme.near : Theme.gap)

        Flickable {
            id: view
            anchors { left: parent.left; right: me.tower ? parent.right : door.left; rightMargin: me.tower ? 0 : Theme.gap }
            anchors { top: parent.top; bottom: me.tower ? door.top : parent.bottom; bottomMargin: me.tower ? Theme.tight : 0 }
            contentHeight: grid.height
            interactive: grid.height > height
            clip: interactive
            boundsBehavior: Flickable.StopAtBounds
            Grid {
                id: grid
                width: view.width
                columns: me.perFloor
                rowSpacing: Theme.tight
                Repeater {
                    model: me.windows ? me.windows.rows : null
                    ScreenItem { required screen; width: grid.width / me.perFloor; height: me.floorHeight }
                }
            }
            Connections {
                target: me.windows
                function onScrollAsked() {
                    const floor = Math.floor(me.windows.scrollIndex / me.perFloor)
                    view.contentY = Math.max(0, Math.min(floor * (me.floorHeight + Theme.tight), grid.height - view.height))
                }
            }
            FollowFocus { list: view }
        }
        Press {
            id: door
            field: me.door
            anchors { right: parent.right; bottom: parent.bottom }
            // Few windows leave it room to be a gate.
            width: me.tower ? parent.width : Math.round(parent.width * (me.perFloor > 3 ? 0.175 : 0.36))
            height: me.tower ? me.floorHeight : parent.height
            Light { anchors.fill: parent; lit: door.enabled; pressed: door.pressed }
            Grid {
                readonly property color ink: door.enabled ? Theme.onLight : Theme.soft
                readonly property bool isRow: me.tower && me.doorNote !== ""
                readonly property real room: door.width - Theme.near
                anchors { centerIn: parent; verticalCenterOffset: -3 }
                columns: isRow ? 2 : 1
                columnSpacing: Theme.near
                verticalItemAlignment: Grid.AlignVCenter
                Words {
                    width: parent.room * (parent.isRow ? 0.56 : 1); horizontalAlignment: parent.isRow ? Text.AlignRight : Text.AlignHCenter
                    text: door.label; color: parent.ink
                    wrapMode: me.doorNote ? Text.NoWrap : Text.WordWrap
                    fontSizeMode: Text.HorizontalFit; minimumPixelSize: Theme.small
                    font { family: Theme.titleFont; pixelSize: me.doorNote ? Theme.title + 4 : Theme.lead + 2; weight: Font.Black }
                }
                Words {
                    width: parent.room * (parent.isRow ? 0.4 : 1); horizontalAlignment: parent.isRow ? Text.AlignLeft : Text.AlignHCenter
                    text: me.doorNote; visible: text; color: parent.ink
                    font { pixelSize: Theme.caption; weight: Font.Bold }
                    // A year that passes shows here, whichever area is open.
                    onTextChanged: turn.restart()
                    NumberAnimation on scale { id: turn; running: false; from: 1.5; to: 1; duration: Theme.calm; easing.type: Easing.OutCubic }
                }
            }
            Rectangle { x: -4; y: parent.height - 6; width: parent.width + 8; height: 6; radius: 2; color: door.enabled ? Theme.sill : Theme.line }
        }
    }
}
