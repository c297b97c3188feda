import QtQuick
import Game

TabbedPanel {
    LateLook { field: v.careerPage }
    Look { field: v.managePage; anchors.fill: parent }

    LateLook { field: v.bigMatchesPage }
    LateLook { field: v.rankingsPage }
}
