// The player's label.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    Stars { field: v.starContainer; size: 24 }
    Look { field: v.benefits }
    footer: QuietButton { field: v.leaveBtn; danger: true }
}
