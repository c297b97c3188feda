// Our strength against theirs, and the three ways out.
import QtQuick.Layouts
import Game

ModalSheet {
    pictureSize: 120

    Versus { label: "Strength"; ours: v.ourStrength.value; theirs: v.policeStrength.value; Layout.fillWidth: true }
    footer: ColumnLayout {
        spacing: Theme.near
        ChoiceButton { field: v.fightBtn }
        ChoiceButton { field: v.bribeBtn }
        ChoiceButton { field: v.runBtn }
    }
}
