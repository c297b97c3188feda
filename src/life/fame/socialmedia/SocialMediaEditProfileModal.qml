// The picture that is chosen stands at the window.
import Game

ModalSheet {
    accent: Theme.fame
    picture: v.avatar.fields.icon.value
    pictureSize: 120

    QuietButton { field: v.avatar.fields.editBtn; icon: "face" }
    Input {
        field: v.inputField
        label: "Name"
        error: v.errorText.active ? v.errorText.value : ""
        dice: v.randomizeBtn
    }
    footer: ConfirmRow {}
}
