// A concert from its name to its tickets, and beneath what it comes to.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    Input { field: v.perfNameInput; label: "Performance name" }
    ColumnLayout {
        spacing: Theme.near
        Look { field: v.venueContentView }
        Look { field: v.setListContentView }
        Look { field: v.guestListContentView }
    }
    Look { field: v.ticketPriceSliderCont }
    Caption { field: v.ticketWarningText; color: Theme.loss }
    Card {
        Figures {
            Figure { label: "Total Cost"; field: v.totalCostText }
            Figure { label: "If Sold Out"; field: v.earningsText }
            Figure { label: "Focus"; field: v.focusCostText; note: "Now, and on the night" }
            Figure { label: "Success Rate"; field: v.successRateText }
        }
        Caption { field: v.focusErrorText; color: Theme.loss }
    }
    footer: ConfirmRow {}
}
