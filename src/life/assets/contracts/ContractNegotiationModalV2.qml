// One amount to decide on, and what hangs on it.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    readonly property var amount: v.negotiatedValueSlider.fields

    story: false; pictureSize: 120

    Look { field: v.contractDetailsComponent; Layout.fillWidth: true }
    Card {
        color: Theme.ground; spacing: 0
        Layout.topMargin: Theme.tight
        RowLayout {
            ColumnLayout {
                spacing: -Theme.tight
                Caption { field: amount.sliderLabel }
                Value {
                    big: true; field: amount.sliderValue
                    wrapMode: Text.NoWrap; fontSizeMode: Text.HorizontalFit; minimumPixelSize: Theme.lead
                    Layout.fillWidth: true
                }
            }
            IconButton { field: v.resetSliderBtn; icon: "undo"; filled: true }
        }
        Slider { field: amount.slider; label: amount.sliderLabel.value; shown: `${amount.sliderValue.plain}, chance ${v.negotiationSuccChanceText.plain}`; headed: false }
        Figures {
            Figure {
                label: "Chance"; field: v.negotiationSuccChanceText; color: Theme.worth(v.chanceMeter.value)
                Meter { field: v.chanceMeter; Layout.topMargin: Theme.tight }
            }
            Figure {
                label: "Offers left"; field: v.negotiationsLeftText
                Tally { field: v.negotiationsLeftTally; size: 10; Layout.topMargin: 2 }
            }
        }
    }
    footer: ConfirmRow {}
}
