// How close somebody is: ten hearts.
import QtQuick
import Game
import "icons.js" as Icons

Item {
    id: me
    property SliderField field: null
    property real value: field ? field.value : 0      // 0 to 100
    property real size: 16

    visible: !field || field.active
    implicitWidth: empty.implicitWidth
    implicitHeight: size
    Accessible.role: Accessible.ProgressBar
    Accessible.name: Math.round(value / 10) + " of 10 hearts"

    component Ten: Text {
        text: Icons.of("heart").repeat(10)
        font { family: Theme.iconFont; pixelSize: me.size; letterSpacing: 2 }
        Accessible.ignored: true
    }
    Ten { id: empty; color: Theme.line }
    Item {
        width: empty.width * Math.max(0, Math.min(100, me.value)) / 100; height: parent.height
        clip: true
        Ten { color: Theme.social }
    }
}
