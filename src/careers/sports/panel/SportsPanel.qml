import QtQuick
import Game

TabbedPanel {
    LateLook { field: v.careerPage }
    Look { field: v.managePage; anchors.fill: parent }

    Look { field: v.bigMatchesPage; anchors.fill: parent }
    LateLook { field: v.rankingsPage }
}
