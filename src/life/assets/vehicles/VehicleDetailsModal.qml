import QtQuick.Layouts
import Game

ModalSheet {
    Look { field: v.assetListObj }
    Toggle { field: v.maintenanceToggle; label: "Auto Maintain"; caption: v.maintenanceText.value }
    footer: [
        QuietButton { field: v.repairNowBtn; note: v.repairCostText.value },
        RowLayout {
            spacing: Theme.near
            QuietButton { field: v.sellBtn; icon: "cash" }
            PrimaryButton { field: v.useBtn }
        }
    ]
}
