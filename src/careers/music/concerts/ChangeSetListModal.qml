// The songs of a concert.
import QtQuick
import Game

ModalSheet {
    story: false
    Look { field: v.picker }
    footer: ConfirmRow {}
}
