// What there is to spend, then what it is spent on, then where it comes from.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    id: me
    readonly property color plate: Theme.plateOn(me)
    readonly property int inset: Qt.colorEqual(plate, Theme.wall) ? Theme.near : 0      // In a dialog, all begins below its title.
    component Heading: Words { font { pixelSize: Theme.lead; weight: Font.Bold } }

    spacing: Theme.gap

    Card {
        color: me.plate
        Figures {
            columns: 2
            Figure { field: v.allocatableBudgetText; label: "Allocatable Budget"; note: "after salaries" }
            Figure { field: v.unallocatedText; label: "Unallocated"; note: "left for trades" }
        }
        Caption { field: v.playerSalaryWarningText; color: Theme.loss }
        Look { field: v.recruitmentSlider }
        Look { field: v.healingSlider }
        Look { field: v.trainingSlider }
    }
    RowLayout {
        Layout.leftMargin: me.inset; Layout.rightMargin: me.inset
        Accessible.role: Accessible.Heading
        Heading { text: "Team Sponsors" }
        Heading { field: v.sponsorCountText; color: Theme.soft; Layout.fillWidth: false }
    }
    Caption { field: v.noSponsorsText; Layout.leftMargin: me.inset }
    Caption { field: v.freeSlotsText; Layout.leftMargin: me.inset; Layout.topMargin: v.noSponsorsText.active ? -Theme.gap : 0 }
    Each { field: v.teamSponsorsListComponent }
    QuietButton { field: v.expandSlotButton; icon: "plus" }
    Card {
        color: me.plate; spacing: 0; padding: Theme.gap
        LedgerLine { field: v.baseBudgetObj; label: "Base Budget" }
        LedgerLine { field: v.sponsorRevObj; label: "Sponsor Revenue" }
        LedgerLine { field: v.totalBudgetObj; label: "Total Budget"; sum: true }
        LedgerLine { field: v.playerSalaryTotalObj; label: "Team Salary" }
        LedgerLine { field: v.sponsorSlotsInfoObj; label: "Sponsor Slots" }
        LedgerLine { field: v.allocatableBudgetText; label: "Allocatable"; sum: true }
    }
    Caption {
        text: "A club sets its base budget when it hires you, by the squad it has then. Famous players raise it most."
        font.pixelSize: Theme.small; Layout.leftMargin: me.inset; Layout.rightMargin: me.inset
    }
}
