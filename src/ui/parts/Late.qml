// A page behind a tab: it is made when it is first `wanted`, and then kept, with the place that it was scrolled to.
import QtQuick

Loader {
    default property Component content
    property bool wanted: false

    active: false
    visible: wanted
    anchors.fill: parent
    onWantedChanged: if (wanted) active = true
    Component.onCompleted: if (wanted) active = true
    sourceComponent: content
}
