// A treasure with its price, or with its history.
import QtQuick
import QtQuick.Layouts
import Game

Listing {
    picture: v.icon.value
    label: v.nameText.value; caption: v.descText.value
    tone: v.provenanceText.active ? Theme.lamp : "transparent"

    Caption { field: v.provenanceText; color: Theme.text }
    RowLayout {
        visible: v.buyBtn.active
        spacing: Theme.near
        Words { field: v.costText; font.weight: Font.Bold; wrapMode: Text.NoWrap; fontSizeMode: Text.HorizontalFit; minimumPixelSize: Theme.small }
        QuietButton { field: v.buyBtn; implicitHeight: 40; Layout.fillWidth: false }
    }
}
