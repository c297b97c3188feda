import QtQuick
import Game

ModalSheet {
    pictureSize: 120

    Toggle {
        field: v.autoSaveToggle
        label: "Auto Save"
        caption: on ? "Your life is saved as you play." : "Press Save before you leave. Deaths and changes of lives save by themselves."
    }
    footer: PrimaryButton { field: v.manualSaveBtn; icon: "content-save" }
}
