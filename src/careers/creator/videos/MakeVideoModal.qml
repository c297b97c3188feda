// A title, a type, what goes into it, and what will come of that.
import QtQuick.Layouts
import Game

ModalSheet {
    picture: Theme.low ? "" : v.icon.value; pictureSize: 96

    Input { field: v.titleInput; label: v.titlePrefix.value ? `Title, after ${v.titlePrefix.value}` : "Title"; hint: v.placeholder.value }
    DropDown { field: v.typeDropdown; label: "Type" }
    Caption { field: v.trendText }
    Fact { icon: "account-multiple"; text: "Subscribers Together"; end: v.totalSubs.value; visible: end }
    Fact { icon: "cash"; text: "Minimum Budget"; end: v.minimumBudget.value; visible: end }
    Fact { icon: "flash"; text: "Energy"; end: v.energyValue.value; visible: !v.energySlider.active }
    Slider { field: v.energySlider; label: "Energy"; shown: v.energyValue.value; follows: `quality ${v.vidQuality.plain}`; visible: field.active }
    Fact { icon: "cash"; text: "Money"; end: v.moneyValue.value; visible: !v.moneySlider.active }
    Slider { field: v.moneySlider; label: "Money"; shown: v.moneyValue.value; follows: `quality ${v.vidQuality.plain}` }
    footer: ColumnLayout {
        spacing: Theme.near
        Fact { icon: "star"; text: "Quality, for Subscribers"; end: v.vidQuality.value; visible: !Theme.lies }
        Figure { label: "Quality, for Subscribers"; field: v.vidQuality; visible: Theme.lies }
        ConfirmRow { Layout.topMargin: Theme.near }
    }
}
