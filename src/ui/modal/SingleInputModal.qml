// One line to type, with dice for those who can't decide.
import Game

ModalSheet {
    pictureSize: 120

    Input {
        field: v.inputField
        ready: true
        label: v.inputFieldText.value
        hint: v.inputPlaceholderText.value
        error: v.errorText.active ? v.errorText.value : ""
        dice: v.randomizeBtn
    }
    footer: ConfirmRow {}
}
