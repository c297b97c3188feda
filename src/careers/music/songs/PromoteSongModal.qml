// How much to spend, and what it would bring.
import QtQuick
import Game

ModalSheet {
    pictureSize: 120

    Fact { icon: "💿"; text: v.songLabelText.value; end: v.songText.value }
    Look { field: v.moneySliderContainer }
    Fact { icon: "account-multiple"; text: v.popularityLabelText.value; end: v.popularityGainText.value }
    Fact { icon: "flash"; text: "Focus Cost"; end: v.focusText.value }
    footer: ConfirmRow {}
}
