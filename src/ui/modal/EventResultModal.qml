// An outcome. Its one way out is the lit button, not a cross.
import Game

ModalSheet {
    closable: false
    pictureSize: 240
    footer: PrimaryButton { field: v.closeBtn; showsLock: false }
}
