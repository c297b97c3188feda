// The briefing: what it takes, what it brings, and the odds.
import QtQuick.Layouts
import Game

ModalSheet {
    pictureSize: 120

    Look { field: v.terms; Layout.fillWidth: true }
    Figures {
        Figure { picture: "🎲"; label: "Success Rate"; field: v.successRateText }
        Figure { picture: "🚨"; label: "Notoriety"; field: v.notorietyGain }
    }
    Fact { icon: "arrow-up"; text: `Also raises <b>${v.rewardsText.value}</b>`; visible: v.rewardsText.value }
    footer: [
        Caption { field: v.failureText },
        ConfirmRow {}
    ]
}
