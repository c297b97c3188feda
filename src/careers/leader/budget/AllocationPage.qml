// The tax, then the whole of what it brings, and a slider for each piece. The two buttons stay in sight.
import QtQuick
import QtQuick.Layouts
import Game

ColumnLayout {
    function piece(label, row) { return { label, value: row.fields.slider.value, shown: row.fields.sliderValue.value } }

    spacing: 0

    Page {
        padding: Theme.gap; spacing: Theme.near
        Layout.fillHeight: true

        Card {
            spacing: 0; padding: Theme.gap
            Slider { field: v.taxSlider; label: "Tax"; shown: v.taxValue.value; follows: `happiness ${v.taxHappinessText.value}, income ${v.allocationFundsText.value}` }
            GridLayout {
                columns: v.taxBtnBadge.active && width < 400 ? 1 : 2; rowSpacing: 0
                Layout.topMargin: -Theme.near
                Caption { text: "Happiness " + v.taxHappinessText.value }
                Caption { text: "Income " + v.allocationFundsText.value; horizontalAlignment: parent.columns > 1 ? Text.AlignRight : Text.AlignLeft; wrapMode: Text.NoWrap }
            }
        }
        Card {
            spacing: Theme.near; padding: Theme.gap
            Caption { field: v.inDebtAllocationBanner; color: Theme.loss }
            Shares { pieces: [piece("Treasury", v.treasuryRow), piece("Military", v.militaryRow), piece("Goods", v.goodsRow)] }
            Look { field: v.militaryRow; Layout.topMargin: Theme.near }
            Look { field: v.goodsRow; Layout.topMargin: Theme.near; Layout.bottomMargin: Theme.near }
            Fact { text: v.treasuryRow.fields.nameText.value; end: v.treasuryRow.fields.valueText.value }
            Fact { text: "Upkeep"; end: v.militaryUpkeepText.value }
            Caption { field: v.helperText }
        }
    }
    RowLayout {
        spacing: Theme.near
        Layout.margins: Theme.gap; Layout.topMargin: 0; Layout.bottomMargin: Theme.near
        QuietButton { field: v.setTaxBtn; implicitHeight: Theme.touch; Badge { visible: v.taxBtnBadge.active; anchors { right: parent.right; margins: -2 } } }
        PrimaryButton { field: v.allocateButton; implicitHeight: Theme.touch; Badge { visible: v.allocateBtnBadge.active; anchors { right: parent.right; margins: -2 } } }
    }
}
