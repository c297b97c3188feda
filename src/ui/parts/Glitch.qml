// An emoji that now and then breaks up into bands, like a picture with a bad signal.
import QtQuick
import Game

Item {
    id: me
    property string name: ""
    property real size: 72
    readonly property int bands: 7
    readonly property int beatsOfBurst: 4
    property int beat: beatsOfBurst

    implicitWidth: size; implicitHeight: size

    Timer {
        interval: me.beat < me.beatsOfBurst ? 80 : 900
        running: me.visible && Theme.moves; repeat: true
        onTriggered: me.beat = (me.beat + 1) % (me.beatsOfBurst + 1)
    }
    Repeater {
        model: me.bands
        Item {
            id: band
            // Every other band stays, so that the picture is never lost.
            readonly property real slip: me.beat < me.beatsOfBurst && (index + me.beat) % 2 ? Math.sin(index * 5 + me.beat * 11) * me.size / 9 : 0
            x: -me.size / 2; y: Math.round(index * me.size / me.bands)
            width: 2 * me.size; height: Math.round((index + 1) * me.size / me.bands) - y
            clip: true
            Rectangle { visible: band.slip; x: me.size / 2 - band.slip; width: me.size; height: 2; color: band.slip > 0 ? Theme.skills : Theme.fame }
            Picture { name: me.name; size: me.size; x: me.size / 2 + band.slip; y: -band.y }
        }
    }
}
