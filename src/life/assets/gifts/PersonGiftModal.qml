import QtQuick.Layouts
import Game

ModalSheet {
    footer: RowLayout {
        spacing: Theme.near
        ActionTile { field: v.miscGiftBtn; icon: "🛍️"; Layout.fillHeight: true }
        ActionTile { field: v.carBtn; icon: "🚗"; Layout.fillHeight: true }
        ActionTile { field: v.houseBtn; icon: "🏡"; Layout.fillHeight: true }
    }
}
