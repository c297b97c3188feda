// A product, and the three things that can be done with it once a year.
import QtQuick.Layouts
import Game

Listing {
    pressable: false
    picture: "📦"; label: v.productNameText.value
    caption: `${v.typeText.value}${Theme.narrow ? "<br>" : " · "}${v.priceText.value}<br>${v.stockText.value}`
    tail: IconButton { field: v.deleteBtn; icon: "delete"; implicitWidth: 36 }
    StatMeter { field: v.hypeSlider; icon: "🔥"; label: "Hype"; Layout.topMargin: 2 }
    foot: [
        QuietButton { field: v.hypeBtn; implicitHeight: 44 },
        QuietButton { field: v.sellBtn; implicitHeight: 44 },
        QuietButton { field: v.restockBtn; implicitHeight: 44 }
    ]
}
