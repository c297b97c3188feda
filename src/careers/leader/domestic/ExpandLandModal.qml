// Money for land: what it buys, and how near the next size comes.
import QtQuick.Layouts
import Game

ModalSheet {
    pictureSize: 120

    Figures {
        Figure { field: v.purchasedLandText; picture: "🗺️"; label: "New Land"; note: v.pricePerKmText.value }
        Figure { field: v.maxPopulationText; picture: "👥"; label: "Max Population" }
    }
    ColumnLayout {
        spacing: Theme.near
        RowLayout {
            readonly property string says: v.countrySizeText.value + (v.nextSizeText.active ? `, then ${v.nextSizeText.value}` : "")
            Words { field: v.countrySizeText }
            Words { field: v.nextSizeText; horizontalAlignment: Qt.AlignRight }
        }
        Meter { field: v.landExpBar; tone: Theme.hobby; label: "To the next size" }
        Caption { field: v.nextLevelSizeText; horizontalAlignment: Qt.AlignRight }
    }
    Slider { field: v.slider; label: "From the Treasury"; shown: v.sliderText.value; follows: v.purchasedLandText.value }
    footer: AnswerRow {
        QuietButton { field: v.cancelBtn }
        PrimaryButton { field: v.expandBtn }
    }
}
