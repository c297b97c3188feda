// What a label opens, and what it takes off the costs.
import QtQuick
import Game

Figures {
    Figure { label: "Max Platforms"; field: v.numPlatformsText }
    Figure { label: "Venue Unlock"; field: v.numVenuesText }
    Figure { label: "Studio Unlock"; field: v.numStudiosText }
    Figure { label: "Promotion"; field: v.promoCostText; note: "costs" }
    Figure { label: "Concert"; field: v.perfCostText; note: "costs" }
    Figure { label: "Featuring"; field: v.featuringCostText; note: "costs" }
}
