// A rating: stars that fill from the left.
import QtQuick
import Game
import "icons.js" as Icons

Item {
    id: me
    property SliderField field: null
    property real value: field ? field.value : 0
    property int count: field ? field.offers.to : 5
    property real size: 18

    visible: !field || field.active
    implicitWidth: empty.implicitWidth
    implicitHeight: size
    Accessible.role: Accessible.ProgressBar
    Accessible.name: Math.round(value * 10) / 10 + " of " + count + " stars"

    component All: Text {
        text: Icons.of("star").repeat(me.count)
        font { family: Theme.iconFont; pixelSize: me.size }
        Accessible.ignored: true
    }
    All { id: empty; color: Theme.line }
    Item {
        width: empty.width * Math.max(0, Math.min(1, me.value / me.count)); height: parent.height
        clip: true
        All { color: Theme.lamp }
    }
}
