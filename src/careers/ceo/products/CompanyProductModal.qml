// A name, a type and a price. The staff decides how many are made.
import QtQuick.Layouts
import Game

ModalSheet {
    Input { field: v.nameInput; label: "Product Name"; hint: v.placeholder.value }
    DropDown { field: v.typeDropdown; label: "Type" }
    Figures {
        Figure { picture: "👥"; label: "Employees"; field: v.employeeCount }
        Figure { picture: "📦"; label: "Units"; field: v.unitCount }
    }
    Slider { field: v.priceSlider; label: "Price"; shown: v.priceText.value; follows: `${v.unitCount.value} units cost ${v.investmentRequired.value}` }
    footer: ColumnLayout {
        spacing: Theme.near
        Fact { icon: "city"; text: "Funds"; end: v.companyValue.value }
        Fact { icon: "cash"; text: "Cost"; end: v.investmentRequired.value }
        Fact { icon: "lock"; text: "Price, for good"; end: v.priceText.value; visible: !refusal.visible }
        Caption { id: refusal; field: v.errorText; visible: text; color: Theme.loss }
        ConfirmRow { Layout.topMargin: Theme.near }
    }
}
