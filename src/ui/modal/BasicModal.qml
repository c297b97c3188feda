// News, or a question. Good and bad news colour their title.
import Game

ModalSheet {
    badge: v.overlayIcon.value
    footer: Look { field: v.buttons }
}
