// Lies over a list and lets it fade where it goes on.
import QtQuick
import Game

Item {
    id: me
    property Flickable list
    property color color: Theme.surfaceOf(list)

    readonly property real solid: 0.2

    anchors.fill: list

    component Edge: Rectangle {
        property real above
        property real beneath
        width: parent.width; height: 48
        gradient: Gradient {
            GradientStop { position: me.solid * above; color: Theme.tint(me.color, above) }
            GradientStop { position: 1 - me.solid * beneath; color: Theme.tint(me.color, beneath) }
        }
    }
    Edge { visible: me.list.contentHeight > me.list.height && !me.list.atYBeginning; above: 1; beneath: 0 }
    Edge { visible: me.list.contentHeight > me.list.height && !me.list.atYEnd; above: 0; beneath: 1; anchors.bottom: parent.bottom }
}
