// The coloured frame of an OverlayBG, around whatever it stands in. It is made only once it shows.
import QtQuick
import Game

Loader {
    id: me
    property ScreenField field: null
    property real round: parent.round || parent.radius || Theme.corner

    active: field !== null && field.active
    anchors.fill: parent
    sourceComponent: Look { readonly property real round: me.round; field: me.field }
}
