// Next year's tour.
import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    picture: v.icon.value
    label: v.tourNameTxt.value; caption: v.routeText.value

    details: ColumnLayout {
        spacing: Theme.gap
        Figures {
            Figure { label: "Total Cost"; field: v.totalCostTxt }
            Figure { label: "Projected Earnings"; field: v.potentialEarningsTxt }
        }
        Body { field: v.stopsText }
        QuietButton { field: v.deleteBtn; danger: true; implicitHeight: Theme.touch }
    }
}
