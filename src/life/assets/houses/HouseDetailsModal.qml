import QtQuick.Layouts
import Game

ModalSheet {
    pictureSize: 220

    Stars { field: v.starContainer; size: 22 }
    Figures {
        Figure { label: "Value"; field: v.valueText }
        Figure { label: "Size"; field: v.sizeText }
        Figure { label: "Property Tax"; field: v.taxText }
    }
    Look { field: v.tagGroup }
    footer: ColumnLayout {
        spacing: Theme.near
        RowLayout {
            spacing: Theme.near
            ActionTile { field: v.moveBtn; icon: v.moveBtn.value === "Move In" ? "key-variant" : "exit-to-app" }
            ActionTile { field: v.partyBtn; icon: "account-multiple" }
            ActionTile { field: v.sellBtn; icon: "cash" }
        }
        PrimaryButton { field: v.huntGhostBtn }
    }
}
