// Goods for money.
import QtQuick.Layouts
import Game

ModalSheet {
    accent: Theme.career; pictureSize: 120

    FromNationTo { from: v.ownCountryText; to: v.targetCountryText }
    Figures {
        Figure { field: v.buyingPriceText; picture: "📦"; label: "Price per Good" }
        Figure { field: v.totalPriceText; picture: "💰"; label: "Total"; note: v.targetTreasuryText.value }
    }
    ColumnLayout {
        spacing: 0
        Slider { field: v.goodsSlider; label: "Goods to Sell"; shown: v.goodsValueText.value; follows: v.totalPriceText.value }
        Caption { field: v.ownGoodsText; horizontalAlignment: Qt.AlignRight }
    }
    footer: AnswerRow {
        QuietButton { field: v.cancelBtn }
        PrimaryButton { field: v.sellBtn }
    }
}
