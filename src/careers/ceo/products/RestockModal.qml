// How many more to make, and what that costs.
import QtQuick.Layouts
import Game

ModalSheet {
    pictureSize: 96

    Input { field: v.unitsInput; label: "Number of Units"; hint: "0"; error: v.errorText.value }
    RowLayout {
        spacing: Theme.near
        QuietButton { field: v.halfStockBtn }
        QuietButton { field: v.maxStockBtn }
    }
    // On a phone on its side the last ones may have to be scrolled to.
    Fact { icon: "cash"; text: "Restock Cost"; end: v.restockCost.value }
    Fact { icon: "city"; text: "Company Funds"; end: v.companyValue.value }
    Fact { icon: "information"; text: "Price"; end: v.priceUnit.value }
    footer: [
        Caption { field: v.sellFirstText },
        ConfirmRow {}
    ]
}
