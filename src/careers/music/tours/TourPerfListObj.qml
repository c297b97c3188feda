// A stop of a tour.
import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    picture: v.icon.value; label: v.perfNameText.value
    tail: Chip { field: v.nextText; accent: Theme.lamp }

    FlagLine { flag: v.countryFlagIcon; text: v.venueNameText.value }
    details: ColumnLayout {
        spacing: Theme.gap
        Figures {
            Figure { label: "Capacity"; field: v.capacityText }
            Figure { label: "Cost"; field: v.perfCostText }
            Figure { label: "Best Focus"; field: v.focusCostText }
        }
        Look { field: v.guestListWithBanner }
        QuietButton { field: v.removeBtn; danger: true; implicitHeight: Theme.touch }
    }
}
