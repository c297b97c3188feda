import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    pictureSize: 120

    Toggle {
        field: v.autoSaveToggle
        label: "Auto Save"
        caption: on ? "Your life is saved as you play." : "Press Save before you leave, or the years since are lost."
    }
    footer: PrimaryButton { field: v.manualSaveBtn; icon: "content-save" }
}
