// The kinds of event lie open, and under them stands who is coming.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    accent: v.bkg.color || Theme.social
    pictureSize: 120
    ColumnLayout {
        visible: v.dropdown.active
        spacing: Theme.tight
        Repeater {
            model: v.dropdown.offers
            ListRow {
                label: modelData.text
                picture: modelData.picture
                picking: true
                picked: index === v.dropdown.value
                numbered: true
                least: 52
                onClicked: v.dropdown.value = index
            }
        }
    }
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
