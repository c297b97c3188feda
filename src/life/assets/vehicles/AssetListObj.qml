// Its window is wide: a vehicle is longer than it is high.
import QtQuick
import QtQuick.Layouts
import Game

Showcase {
    id: me
    readonly property bool isGrand: v.antiqueTag.active

    windowSize: Theme.narrow || Theme.lies ? Qt.size(96, 80) : Qt.size(124, 100)
    rarity: isGrand ? Theme.achievement : null
    shown: Picture { field: v.icon; later: isFile; size: parent.height + Theme.tight; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom } }
    Accessible.description: v.priceText.plain + ", " + v.upkeepText.plain

    Caption {
        visible: v.detailsText.active
        text: v.detailsText.value + "  ·  " + v.details2Text.value
        font.pixelSize: Theme.small
    }
    RowLayout {
        visible: v.conditionsSlider.active
        spacing: Theme.near
        Caption { text: "Condition"; font.pixelSize: Theme.small; Layout.fillWidth: false }
        Meter { field: v.conditionsSlider }
        Caption { field: v.conditionText; color: Theme.text; font.weight: Font.Bold; Layout.fillWidth: false }
    }
    Caption {
        visible: v.ageText.active
        text: v.ageText.value + "  ·  " + (me.isGrand ? `<b><font color="${Theme.achievement}">${v.antiqueTag.value}</font></b>` : v.antiqueChanceText.value)
        font.pixelSize: Theme.small
    }
    Look { field: v.tagGroup }
}
