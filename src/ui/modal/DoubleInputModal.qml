// Two lines to type.
import Game

ModalSheet {
    pictureSize: 120

    Input { field: v.firstInput; label: v.firstLabelText.value; ready: true }
    Input { field: v.secondInput; label: v.secondLabelText.value }
    Caption { field: v.errorText; color: Theme.loss }
    footer: PrimaryButton { field: v.confirmBtn }
}
