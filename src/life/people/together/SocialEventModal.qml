// The kinds of event lie open, and under them stands who is coming.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    accent: v.bkg.color || Theme.social
    pictureSize: 120
    OpenOptions { field: v.dropdown; visible: field.active; least: 52 }
    Look { field: v.inviteTextArea }
    footer: [
        Figures {
            visible: v.socialEnergyText.active || v.totalSocialEnergyCostText.active
            Figure { field: v.totalSocialEnergyCostText; picture: "flash"; label: "Total Cost" }
            Figure { field: v.socialEnergyText; label: "Social Energy"; Meter { field: v.socialEnergySlider; tone: Theme.social } }
        },
        Caption { field: v.notEnoughSocialEnergy; color: Theme.loss },
        ConfirmRow { Layout.topMargin: Theme.near }
    ]
}
