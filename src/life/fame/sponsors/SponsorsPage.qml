// What the slots bring in, who holds them, and who else knows you.
import QtQuick.Layouts
import Game

ColumnLayout {
    spacing: Theme.near

    SectionHeader { text: "Sponsored Gear"; Layout.margins: Theme.near; Layout.bottomMargin: 0 }
    Fact { icon: "cash"; text: "Every Year"; end: v.sponsorRevenueText.value; Layout.leftMargin: Theme.near; Layout.rightMargin: Theme.near }
    Each { field: v.sponsoredEquipmentListAdapter }
    SectionHeader { text: "Sponsors"; Layout.margins: Theme.near; Layout.bottomMargin: 0 }
    Caption { field: v.noSponsorsText; Layout.leftMargin: Theme.near }
    Each { field: v.sponsorsListAdapter }
}
