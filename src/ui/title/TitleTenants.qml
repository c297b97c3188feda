// Who lives in the title's house. The floor with the empty window is the last that a low house gives up.
import QtQuick
import Game

Item {
    id: me
    property int floors: 3
    // " " is a dark window.
    readonly property var tenants: [[" ", "👵🏽", " ", "🎷"], ["🛁", " ", "", " "], [" ", "🧑🏿‍🍳", " ", "🪴"]]

    NumberAnimation on opacity { from: 0; to: 1; duration: Theme.calm }
    Picture { name: "🐈‍⬛"; size: 40; x: 64; y: -42 }
    Grid {
        anchors { horizontalCenter: parent.horizontalCenter; top: parent.top; topMargin: 32 }
        columns: 4; columnSpacing: (me.width - 240) / 5; rowSpacing: 28
        Repeater {
            model: me.floors === 1 ? me.tenants[1] : [].concat(...me.tenants.slice(0, me.floors))
            LitWindow { picture: modelData; lit: modelData !== " "; glow: !modelData; size: 60; z: glow ? -1 : 0 }
        }
    }
}
