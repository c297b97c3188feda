// A concert from its name to its tickets, and beneath what it comes to.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    Input { field: v.perfNameInput; label: "Performance Name" }
    ColumnLayout {
        spacing: Theme.near
        Look { field: v.venueContentView }
        Look { field: v.setListContentView }
    }
    Look { field: v.ticketPriceSliderCont }
    Caption { field: v.ticketWarningText }
    Look { field: v.guestListContentView }
    Figures {
        Figure { label: "Earnings If Sold Out"; field: v.earningsText }
        Figure { label: "Success Rate"; field: v.successRateText }
    }
    footer: ColumnLayout {
        spacing: Theme.near
        Figures {
            columns: Theme.lies ? 1 : 2; rowSpacing: Theme.tight
            Figure { label: "Total Cost"; field: v.totalCostText }
            Figure { label: "Focus (now and live)"; field: v.focusCostText }
        }
        Caption { field: v.focusErrorText; color: Theme.loss }
        ConfirmRow { Layout.topMargin: Theme.lies ? 0 : Theme.near }
    }
}
