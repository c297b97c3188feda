// A tour that is over, and how it went.
import QtQuick
import Game

SelectableRow {
    picture: v.icon.value
    label: v.tourNameText.value; caption: v.routeText.value
    tail: Chip { field: v.outcomeText }

    details: Figures {
        Figure { label: "Earnings"; field: v.earningsText }
        Figure { label: "Total Cost"; field: v.totalCostText }
        Figure { label: "Focus Used"; field: v.focusUsedText }
        Figure { label: "Canceled Shows"; field: v.numCancelledPerfText }
    }
}
