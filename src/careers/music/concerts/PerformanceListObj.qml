// Next year's concert.
import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    picture: v.icon.value; label: v.perfNameText.value

    FlagLine { flag: v.countryFlagIcon; text: v.venueNameText.value }
    details: ColumnLayout {
        spacing: Theme.gap
        Figures {
            Figure { label: "Capacity"; field: v.capacityText }
            Figure { label: "Ticket Price"; field: v.ticketPriceText }
            Figure { label: "Focus Cost"; field: v.focusCostText }
        }
        Look { field: v.setListTextAreaWithBanner }
        Look { field: v.guestListWithBanner }
        QuietButton { field: v.cancelPerfBtn; danger: true; implicitHeight: Theme.touch }
    }
}
