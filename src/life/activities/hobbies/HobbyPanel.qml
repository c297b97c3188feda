// Three short pages.
import QtQuick
import Game

TabbedPanel {
    Page {
        anchors.fill: parent
        visible: v.communityRows.active
        padding: Theme.gap; spacing: Theme.near
        Each { field: v.communityRows }
    }
    Page {
        anchors.fill: parent
        visible: v.activityButtons.active
        padding: Theme.gap; spacing: Theme.near
        Each { field: v.activityButtons }
    }
    LateLook { field: v.subscriptions }
}
