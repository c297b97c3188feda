import QtQuick
import Game

// Its own width doesn't count, so that two side by side are equally wide.
Item {
    implicitWidth: 100
    implicitHeight: stat.implicitHeight

    StatMeter {
        id: stat
        width: parent.width
        field: v.meter
        label: v.label.value; icon: v.icon.value
        gain: v.gain.value
        centred: v.meter.offers.from < 0
    }
}
