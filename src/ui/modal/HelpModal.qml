// A page to read.
import Game

ModalSheet {
    story: false

    Each { field: v.sections }
    footer: PrimaryButton { field: v.confirmBtn }
}
