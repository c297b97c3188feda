// What happened, and what it brought.
import Game

ModalSheet {
    Each { field: v.gainsList }
    footer: PrimaryButton { field: v.confirmBtn }
}
