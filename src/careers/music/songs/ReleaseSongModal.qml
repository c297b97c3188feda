// The platforms take all the height there is.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    tall: true

    Words { field: v.songNameText; maximumLineCount: 2; elide: Text.ElideRight }
    RowLayout {
        Caption { field: v.chooseText }
        QuietButton { field: v.selectAllBtn; implicitHeight: 40; Layout.fillWidth: false }
    }
    Rows { field: v.platformList; padding: Theme.gap }
    Fact { icon: "flash"; text: "Focus Cost"; end: v.focusText.value }
    footer: ColumnLayout {
        spacing: Theme.gap
        Caption { field: v.royaltiesText; horizontalAlignment: Text.AlignHCenter }
        ConfirmRow {}
    }
}
