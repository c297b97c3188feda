// A Look for a page behind a tab: it is made when it is first shown, and then kept, with the place that it was scrolled to.
import QtQuick
import Game

Loader {
    id: me
    required property ScreenField field
    readonly property bool wanted: field.active

    active: false
    visible: wanted
    anchors.fill: parent
    onWantedChanged: if (wanted) active = true
    Component.onCompleted: if (wanted) active = true
    sourceComponent: Look { field: me.field }
}
