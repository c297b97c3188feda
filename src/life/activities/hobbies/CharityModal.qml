// The amount, what it is taken from, and what it brings.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    accent: Theme.hobby
    pictureSize: 120

    RowLayout {
        spacing: Theme.gap
        Look { field: v.donationSlider }
        IconButton { field: v.randomizeBtn; icon: "dice-5"; filled: true }
    }
    Figures {
        Figure { field: v.amountDonate; label: "You give" }
        Figure { field: v.balance; label: "You have" }
        Figure { field: v.karmaText; label: "Karma a Year"; picture: "scale-balance" }
        Figure { field: v.happinessText; label: "Happiness a Year"; picture: "emoticon-happy" }
    }
    Caption { field: v.errorText; color: Theme.loss }
    footer: ConfirmRow {}
}
