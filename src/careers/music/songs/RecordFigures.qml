// Plays, royalties and sales, and where they come from.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    spacing: Theme.gap
    Figures {
        columns: 3
        Figure { label: "Plays"; field: v.numPlaysText }
        Figure { label: "Royalties"; field: v.revenueText }
        Figure { label: "Sold Units"; picture: v.soldUnitsIcon.value; field: v.soldUnitsText }
    }
    Look { field: v.platformIconsContainer }
}
