// News, or a question.
import Game

ModalSheet {
    badge: v.overlayIcon.value
    footer: Look { field: v.buttons }
}
