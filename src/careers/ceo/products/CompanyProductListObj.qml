// A product, and the three things that can be done with it once a year.
import QtQuick
import QtQuick.Layouts
import Game

Listing {
    pressable: false
    picture: "📦"; label: v.productNameText.value
    caption: `${v.typeText.value}${Theme.narrow ? "<br>" : " · "}${v.priceText.value}<br>${v.stockText.value}`
    tail: IconButton { field: v.deleteBtn; icon: "delete"; implicitWidth: 36 }
    StatMeter { field: v.hypeSlider; icon: "🔥"; label: "Hype"; Layout.topMargin: 2 }
    foot: [
        Deed { field: v.hypeBtn },
        Deed { field: v.sellBtn },
        Deed { field: v.restockBtn }
    ]

    // Wide enough for the longest word, so that three of them share the row evenly, locked or not.
    component Deed: QuietButton {
        need: ""                         // There is only room to say it.
        Accessible.description: enabled ? "" : field.need
        implicitHeight: 44
        Layout.minimumWidth: Math.max(88, enabled ? 0 : implicitWidth - Theme.edge)
    }
}
