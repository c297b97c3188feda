// Who it is, how strong, and the ways to meet them.
import QtQuick.Layouts
import Game

ModalSheet {
    badge: v.rankIcon.value

    ColumnLayout {
        spacing: Theme.near
        Value { field: v.villainName; Layout.fillWidth: true }
        Figures {
            Figure { label: "Rank"; field: v.rankText }
            Figure { picture: v.typeIcon.value; label: "Type"; field: v.typeText }
            Figure { label: "Power Level"; field: v.powerLevelText }
        }
    }
    footer: ColumnLayout {
        spacing: Theme.near
        ChoiceButton { field: v.fightBtn }
        ChoiceButton { field: v.sidekickBtn }
        ChoiceButton { field: v.runBtn }
    }
}
