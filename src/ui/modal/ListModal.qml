// The list takes all the height there is.
import QtQuick.Layouts
import Game

ModalSheet {
    tall: true

    Caption { field: v.extraInfoText; visible: text }
    RowLayout {
        visible: v.selectAllBtn.active
        Caption { field: v.selectedCountText }
        QuietButton { field: v.selectAllBtn; implicitHeight: 40; Layout.fillWidth: false }
    }
    Look { field: v.list; Layout.fillHeight: true }
    footer: ConfirmRow {}
}
