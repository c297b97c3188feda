import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    Words { field: v.vehicleSummaryText; font.weight: Font.Bold }
    Fact { visible: v.badConditionWarning.active; icon: "⚠️"; text: v.badConditionWarning.value }
    Fact { visible: v.wearText.active; icon: "🔧"; text: v.wearText.value }
    Fact { visible: v.debtWarning.active; icon: "💸"; text: v.debtWarning.value }
    Figures {
        Figure { field: v.totalCostText; label: "Total Cost"; note: v.balanceText.value }
        Figure { field: v.socialEnergyCostText; label: "Social Energy Cost"; note: v.socialEnergyText.value }
    }
    RowLayout {
        ColumnLayout {
            spacing: 0
            Words { field: v.guestCountText; font.weight: Font.Bold }
            Caption { field: v.maxCapacityText }
        }
        QuietButton { field: v.editGuestsBtn; icon: "account-multiple"; implicitHeight: Theme.touch; Layout.fillWidth: false }
    }
    footer: AnswerRow {
        QuietButton { field: v.cancelBtn }
        PrimaryButton { field: v.useBtn }
    }
}
