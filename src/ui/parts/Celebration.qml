// Fireworks from its middle, a few times over. Without motion, the sparks stand still.
import QtQuick
import Game

Item {
    id: me
    property real reach: 200
    property real time: 0.45             // of one burst, from 0 to 1
    readonly property var tones: [Theme.lampHigh, Theme.social, Theme.skills, Theme.lamp, Theme.fame, Theme.career, Theme.sill]

    SequentialAnimation on time {
        running: me.visible && Theme.moves
        NumberAnimation { from: 0; to: 1; duration: 1400; loops: 2 }
        NumberAnimation { from: 0; to: 0.45; duration: 900; easing.type: Easing.OutQuad }
    }
    Repeater {
        model: 42
        Rectangle {
            readonly property real angle: index * 2.39996     // the golden angle: no two fly the same way
            readonly property real far: me.reach * (0.6 + 0.4 * (index * 7 % 11) / 10) * (1 - Math.pow(1 - me.time, 3))
            x: Math.cos(angle) * far
            y: Math.sin(angle) * far * 0.8 + me.reach * 0.4 * me.time * me.time
            width: index % 3 ? 6 : 8; height: index % 3 ? 11 : 8
            radius: index % 3 ? 2 : 4
            rotation: index * 47 + me.time * (index % 2 ? 420 : -420)
            antialiasing: true
            color: me.tones[index % me.tones.length]
            opacity: Math.min(1, 3 * (1 - me.time))
        }
    }
}
