// One more stop.
import QtQuick
import Game

ModalSheet {
    Look { field: v.venueContentView }
    Look { field: v.guestListContentView }
    Fact { icon: "cash"; text: "Total Cost"; end: v.totalCostText.value }
    footer: ConfirmRow {}
}
