// Two described choices at the thumb.
import Game

ModalSheet {
    footer: [
        Look { field: v.actionBtn1 },
        Look { field: v.actionBtn2 }
    ]
}
