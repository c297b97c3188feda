// The gig, and the songs for it.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    Look { field: v.selectedGigObj; Layout.leftMargin: -Theme.gap; Layout.rightMargin: -Theme.gap }
    Look { field: v.picker }
    footer: ColumnLayout {
        spacing: Theme.near
        Body { field: v.noteText; horizontalAlignment: Text.AlignHCenter }
        Fact { icon: "flash"; text: "Focus"; end: v.focusCostText.value }
        ConfirmRow { Layout.topMargin: Theme.near }
    }
}
