// The cheats of the music career.
import Game

ModalSheet {
    Each { field: v.debugContainer }
    footer: QuietButton { field: v.cancelBtn }
}
