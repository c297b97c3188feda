import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    tall: true

    Card {
        color: Theme.ground; padding: 0; spacing: 0
        Look { field: v.athleteToTrade }
        LedgerLine { field: v.availableBudgetText; label: "You can offer up to"; Layout.margins: Theme.tight; Layout.topMargin: -Theme.near }
    }
    RowsOrNote {
        field: v.tradablePlayers; picture: "🔭"; note: "Your scouts found nobody for this position."
        Layout.leftMargin: -Theme.gap; Layout.rightMargin: -Theme.gap; Layout.topMargin: -Theme.near
    }
}
