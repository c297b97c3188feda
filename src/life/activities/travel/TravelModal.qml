// A country and a class, and what the trip comes to.
import QtQuick
import Game

ModalSheet {
    accent: Theme.misc
    pictureSize: 120

    DropDown { field: v.destination; label: "Destination" }
    DropDown { field: v.travelClass; label: "Class" }
    footer: [
        Figures {
            columns: Theme.lies ? 2 : 3
            Figure { field: v.costText; label: "Travel Cost" }
            Figure { field: v.balanceText; label: "You have" }
            Figure { field: v.happinessText; label: "Happiness" }
        },
        ConfirmRow {}
    ]
}
