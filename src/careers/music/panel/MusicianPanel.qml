// A life in music: who you are, what you have made, where you play, and who is on top.
import QtQuick
import QtQuick.Layouts
import Game

TabbedPanel {
    header: Look { field: v.focusSliderContainer; Layout.leftMargin: Theme.near; Layout.topMargin: Theme.low ? -Theme.tight : 0; Layout.bottomMargin: Theme.tight }

    Look { field: v.careerPage; anchors.fill: parent }

    LateLook { field: v.recordsPage }
    LateLook { field: v.performPage }
    LateLook { field: v.chartsPage }
}
