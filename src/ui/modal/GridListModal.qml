// The grid takes all the height there is.
import Game

ModalSheet {
    tall: true

    Tiles { field: v.gridAdapter }
    footer: QuietButton { field: v.cancelBtn }
}
