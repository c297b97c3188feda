// The songs of a concert.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    story: false
    Look { field: v.picker }
    footer: ConfirmRow {}
}
