// How far the tour has come, and the stops that are left.
import QtQuick
import Game

ModalSheet {
    Card {
        color: Theme.ground
        Figures {
            Figure { label: "Stops"; field: v.progressionText; Tally { field: v.tourProgressionSlider } }
            Figure { label: "Focus Left"; field: v.remainingFocusText; note: v.focusUsedText.value + " used"; Meter { field: v.remainingFocusSlider; tone: Theme.career } }
            Figure { label: "Total Earnings"; field: v.totalEarningsText }
            Figure { label: "Total Cost"; field: v.totalCostText }
        }
    }
    SectionHeader { text: v.upcomingPerfCountText.value }
    WideRows { field: v.perfListAdapter }
    footer: AnswerRow {
        QuietButton { field: v.endTourBtn; danger: true }
        PrimaryButton { field: v.confirmBtn }
    }
}
