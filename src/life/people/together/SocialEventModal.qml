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
    Fact { visible: v.socialEnergyText.active; icon: "flash"; text: "Social Energy"; end: v.socialEnergyText.value }
    Meter { field: v.socialEnergySlider; tone: Theme.social }
    RowLayout {
        visible: v.totalSocialEnergyCostText.active
        Body { text: "Total Cost" }
        Value { field: v.totalSocialEnergyCostText }
    }
    Caption { field: v.notEnoughSocialEnergy; color: Theme.loss }
    footer: ConfirmRow {}
}
