// How many more to make, and what that costs.
import QtQuick.Layouts
import Game

ModalSheet {
    pictureSize: 96

    Input { field: v.unitsInput; label: "Number of Units"; hint: "0"; error: v.errorText.value }
    RowLayout {
        id: amounts
        readonly property string filled: `${v.unitsInput.value} units, ${v.restockCost.value}`
        spacing: Theme.near
        QuietButton { field: v.halfStockBtn; outcome: amounts.filled }
        QuietButton { field: v.maxStockBtn; outcome: amounts.filled }
    }
    Fact { icon: "information"; text: "Price"; end: v.priceUnit.value }
    Fact { icon: "city"; text: "Company Funds"; end: v.companyValue.value }
    Fact { icon: "cash"; text: "Restock Cost"; end: v.restockCost.value }
    footer: ConfirmRow {}
}
