// The player's label, and the next one to reach for.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    Stars { field: v.starContainer; size: 24 }
    Look { field: v.benefits }
    Caption { field: v.nextLabelText; Layout.topMargin: Theme.near }
    Look { field: v.nextLabel; Layout.leftMargin: -Theme.gap; Layout.rightMargin: -Theme.gap }
    footer: QuietButton { field: v.leaveBtn; danger: true }
}
