// Lies over a list and lets it fade where it goes on. A fade alone can fall between two rows, so a thumb shows it too.
import QtQuick
import Game

Item {
    id: me
    property Flickable list
    property color color: Theme.surfaceOf(list)
    property real inset: 1               // of the thumb, from the right

    readonly property real solid: 0.2
    readonly property bool scrolls: list.contentHeight > list.height + 1

    anchors.fill: list

    component Edge: Rectangle {
        property real above
        property real beneath
        width: parent.width; height: Theme.low ? Theme.room : Theme.touch
        gradient: Gradient {
            GradientStop { position: me.solid * above; color: Theme.tint(me.color, above) }
            GradientStop { position: 1 - me.solid * beneath; color: Theme.tint(me.color, beneath) }
        }
    }
    Edge { visible: me.scrolls && !me.list.atYBeginning; above: 1; beneath: 0 }
    Edge { visible: me.scrolls && !me.list.atYEnd; above: 0; beneath: 1; anchors.bottom: parent.bottom }
    Rectangle {
        readonly property real share: Math.min(1, me.list.visibleArea.heightRatio)
        visible: me.scrolls
        x: parent.width - width - me.inset
        y: (parent.height - height) * Math.max(0, Math.min(1, me.list.visibleArea.yPosition / (1 - share) || 0))
        width: 3; height: Math.max(Theme.room, parent.height * share)
        radius: width / 2
        color: Theme.tint(Theme.soft, 0.5)
    }
}
