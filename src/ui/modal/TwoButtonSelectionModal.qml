// Two described choices at the thumb.
import Game

ModalSheet {
    spreads: true
    footer: [
        Look { field: v.actionBtn1; onItemChanged: if (item) item.numbered = true },
        Look { field: v.actionBtn2; onItemChanged: if (item) item.numbered = true }
    ]
}
