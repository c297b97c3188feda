// Where it hurts, who looks at it, and the bill.
import QtQuick
import QtQuick.Layouts
import Game

ModalSheet {
    pictureSize: 96
    picture: Theme.low ? "" : v.icon.value

    RowLayout {
        spacing: Theme.tight
        Each { field: v.bodyParts; levels: true }
    }
    ColumnLayout {
        spacing: 6
        Caption { field: v.currConditionText; color: Theme.text }
        Meter { field: v.conditionSlider }
        Caption { field: v.yearlyVisitsText; font.pixelSize: Theme.small }
    }
    DropDown { field: v.doctor; label: "Doctor" }
    RowLayout {
        spacing: Theme.near
        Accessible.role: Accessible.StaticText       // read with its button
        ColumnLayout {
            spacing: 0
            Caption { field: v.statusText }
            Caption { text: "20% off, and 5% more success"; font.pixelSize: Theme.small }
        }
        QuietButton { field: v.buyLpItemBtn; implicitHeight: 40; Layout.fillWidth: false }
    }
    footer: [
        RowLayout {
            spacing: Theme.gap
            Figure { field: v.totalCostText; label: "Total Cost"; note: "You have " + v.balanceText.value; Layout.preferredWidth: 160 }
            Figure { field: v.succRateText; label: "Success Rate" }
        },
        ConfirmRow {}
    ]
}
