// A long list takes all the height there is. A short one lies at the thumb.
import QtQuick.Layouts
import Game

ModalSheet {
    tall: v.list.fields.listAdapter.value > 6

    Caption { field: v.extraInfoText; visible: text }
    RowLayout {
        visible: v.selectAllBtn.active
        Caption { field: v.selectedCountText }
        QuietButton { field: v.selectAllBtn; implicitHeight: 40; Layout.fillWidth: false }
    }
    Look { field: v.list; Layout.fillHeight: true }
    footer: ConfirmRow {}
}
