import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    tall: true

    Card {
        color: Theme.ground; padding: 0; spacing: 0
        Layout.leftMargin: -Theme.near; Layout.rightMargin: -Theme.near
        Look { field: v.athleteToTrade }
        LedgerLine { field: v.availableBudgetText; label: "You can offer up to"; Layout.margins: Theme.tight; Layout.topMargin: -Theme.near }
    }
    RowsOrNote {
        field: v.tradablePlayers; picture: "🔭"; note: "Your scouts found nobody for this position."
        Layout.leftMargin: -Theme.edge; Layout.rightMargin: -Theme.edge; Layout.topMargin: -Theme.near
    }
}
