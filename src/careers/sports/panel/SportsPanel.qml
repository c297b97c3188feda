import QtQuick
import Game

TabbedPanel {
    LateLook { field: v.careerPage }
    LateLook { field: v.managePage }
    LateLook { field: v.bigMatchesPage }
    LateLook { field: v.rankingsPage }
}
