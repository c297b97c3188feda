// What one has, and how much of it goes into the company.
import Game

ModalSheet {
    pictureSize: 120

    Input {
        field: v.nameInput; visible: field.active
        label: "Company Name"; error: v.nameError.value; suggests: true
        dice: v.randomizeBtn
    }
    Fact { icon: "cash"; text: "Your Money"; end: v.balance.value }
    Fact { icon: "city"; text: "Company Funds"; end: v.companyValue.value; visible: end }
    Fact { icon: "information"; text: "Minimum"; end: v.investmentRequired.value; visible: end }
    Slider { field: v.investmentSlider; label: "Investment"; shown: v.investmentAmount.value }
    Caption { field: v.amountError; visible: text; color: Theme.loss }
    footer: [
        Caption { field: v.noteText },
        ConfirmRow {}
    ]
}
