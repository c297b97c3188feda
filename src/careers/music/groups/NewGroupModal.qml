// A name, and who is in.
import QtQuick
import Game

ModalSheet {
    story: false

    Input {
        field: v.groupNameInput; label: "Group Name"
        dice: v.randomizeBtn
    }
    Card { color: Theme.ground; Look { field: v.membersListTextArea } }
    Fact { icon: "flash"; text: "Focus"; end: v.focusCostText.value }
    footer: ConfirmRow {}
}
