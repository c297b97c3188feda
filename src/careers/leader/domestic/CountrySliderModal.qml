// An amount out of what there is, and what it would bring.
import QtQuick.Layouts
import Game

ModalSheet {
    accent: Theme.career; story: false; pictureSize: 120

    FromNationTo { from: v.ownCountryText; to: v.targetCountryText }
    ColumnLayout {
        spacing: 0
        Slider { field: v.slider; label: v.sliderLabel.value; shown: v.sliderValue.value; follows: v.gainText.value; ends: v.ownValueText.value }
        RowLayout {
            Caption { field: v.gainText }
            Caption { field: v.targetHasText }
            Caption { field: v.ownValueText; horizontalAlignment: Qt.AlignRight; wrapMode: Words.NoWrap }
        }
    }
    footer: ConfirmRow {}
}
