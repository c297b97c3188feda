// The old badge and the new one.
import QtQuick.Layouts
import Game

ModalSheet {
    RowLayout {
        spacing: Theme.gap
        Picture { field: v.prevRank; size: 40; opacity: 0.6 }
        Picture { name: "arrow-right" }
        Picture { field: v.newRank; size: 56 }
        Caption { field: v.ranksText; Layout.fillWidth: true }
    }
    footer: PrimaryButton { field: v.confirmBtn }
}
