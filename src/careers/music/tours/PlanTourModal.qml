// The album, the stops, and what they come to.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    Look { field: v.albumListContentView }
    SectionHeader { text: v.perfBannerText.value }
    WideRows { field: v.perfListAdapter; visible: field.value > 0 }
    QuietButton { field: v.addPerfBtn; icon: "plus" }
    Fact { icon: "flash"; text: "Best Focus"; end: v.focusRequiredText.value }
    Caption { text: "You choose the ticket price and the focus at each stop." }
    footer: ColumnLayout {
        spacing: Theme.near
        Figures {
            Figure { label: "Total Cost"; field: v.totalCostText }
            Figure { label: "Max Earnings"; field: v.maxEarningsText }
        }
        Caption { field: v.tooFewShowsText; horizontalAlignment: Text.AlignHCenter }
        Caption { field: v.focusErrorText; color: Theme.loss; horizontalAlignment: Text.AlignHCenter }
        Caption { field: v.debtWarningText; color: Theme.loss; horizontalAlignment: Text.AlignHCenter }
        AnswerRow {
            Layout.topMargin: Theme.near
            QuietButton { field: v.cancelBtn }
            PrimaryButton { field: v.finalizeTourBtn }
        }
    }
}
