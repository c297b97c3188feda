// A place to play: where it is, how many it holds, and what it costs.
import QtQuick
import QtQuick.Layouts
import Game

SelectableRow {
    picture: v.icon.value
    label: v.nameText.value
    end: v.costText.value

    FlagLine { flag: v.flagIcon; text: v.countryText.value }
    RowLayout {
        spacing: Theme.near
        Stars { field: v.starContainer; size: 12 }
        Caption { text: v.sizeText.value; wrapMode: Text.NoWrap; elide: Text.ElideRight }
    }
    Caption { text: "Max Capacity: <b>" + v.capacityText.value + "</b>" }
    Caption {
        visible: !v.lockedText.active && v.recommendedFameText.value !== "0"
        text: "Recommended Fame: <b>" + v.recommendedFameText.value + "</b>"
        wrapMode: Text.NoWrap; fontSizeMode: Text.HorizontalFit; minimumPixelSize: 11
    }
    Caption { field: v.lockedText }
}
