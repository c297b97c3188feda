// A lesson: in what, where, and for how much.
import QtQuick
import Game

ModalSheet {
    story: false
    picture: Theme.low ? "" : v.icon.value
    DropDown { field: v.skillDropdown; label: "Skill" }
    Look { field: v.studioListObj }
    Fact { icon: "flash"; text: "Focus Cost"; end: v.focusCostText.value; visible: v.focusCostText.active }
    Fact { icon: "cash"; text: "You have"; end: v.moneyText.value }
    footer: ConfirmRow {}
}
