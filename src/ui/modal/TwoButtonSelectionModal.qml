// Two described choices at the thumb.
import Game

ModalSheet {
    spreads: true
    footer: [
        Look { field: v.actionBtn1 },
        Look { field: v.actionBtn2 }
    ]
}
