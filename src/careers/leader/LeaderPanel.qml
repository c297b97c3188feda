// A leader's four pages.
import Game

TabbedPanel {
    LateLook { field: v.countryPage; anchors.fill: parent }
    LateLook { field: v.allocationPage; anchors.fill: parent }
    LateLook { field: v.wondersPage; anchors.fill: parent }
    LateLook { field: v.diplomacyPage; anchors.fill: parent }
}
