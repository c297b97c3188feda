// What is missing for a career.
import Game

ModalSheet {
    Each { field: v.detailsContainer }
    footer: QuietButton { field: v.cancelBtn }
}
